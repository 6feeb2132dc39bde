/*
 * Draws a round picture with an optional badge on its lower edge and an optional name below.
 * Picture, badge and name are stacked in one column, and the badge is pulled up over the picture
 * by a negative margin.
 */
import Check from 'lucide-react-native/icons/check'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import Info from 'lucide-react-native/icons/info'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image, imageRegistry, Text } from '@/ui'

const { colors, text } = aeroTheme

/**
 * The keys are the values that `mark` accepts, so a new entry here widens the prop as well.
 * 'reaction' and 'alert' share an icon and differ in colour.
 */
const marks = {
  reaction: { color: colors.errorPrimary, Icon: CircleAlert },
  alert: { color: colors.warningPrimary, Icon: CircleAlert },
  caution: { color: colors.warningPrimary, Icon: Info },
  known: { color: colors.successPrimary, Icon: Check },
} as const

export interface RoundPictureProps {
  /** Without an address the placeholder shows. */
  uri?: string
  /** Without an address there is an empty circle. */
  isBare?: boolean
  /** Over the lower edge of the picture. */
  mark?: keyof typeof marks
  name?: string
}

/** What a sheet speaks of: a food, a meal or an allergen. */
export function RoundPicture({ uri, isBare, mark, name }: RoundPictureProps) {
  // The fallback only gives the destructuring something to read: without a `mark` the badge isn't
  // drawn.
  const { color, Icon } = marks[mark ?? 'caution']
  return (
    <View style={styles.column}>
      {isBare && !uri ? (
        <View style={[styles.picture, styles.empty]} />
      ) : (
        <Image uri={uri} source={imageRegistry.foodIconPlaceholder} style={styles.picture} />
      )}
      {mark && (
        <View style={[styles.mark, { backgroundColor: color }]}>
          <Icon size={14} strokeWidth={2.2} color={colors.backgroundPrimary} />
        </View>
      )}
      {name ? <Text text={name} style={styles.name} /> : null}
    </View>
  )
}

const SIZE = 60
const MARK = 22

/**
 * The column's gap of 4 and the margin of -18 start the badge 14 above the picture's lower edge;
 * being 22 high, it reaches 8 below it.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, borderWidth: 2, borderColor: colors.borderSecondary },
  empty: { backgroundColor: colors.backgroundTertiary },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    marginTop: -18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { ...text.semibold.sm, maxWidth: 160, textAlign: 'center', color: colors.brandTertiary },
})
