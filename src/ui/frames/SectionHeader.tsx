/*
 * Draws a title with an optional link at the other end of the row. `type` picks the size of the
 * title, and `showViewAll` decides whether the link is there at all.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text, type TextProps } from '../text/Text'
import { colors } from '../tokens/colors'
import { typography } from '../tokens/typography'

export interface SectionHeaderProps {
  type?: 'primary' | 'secondary'
  sectionTitle: string
  /**
   * Belongs to the link: the title itself doesn't react to a press.
   */
  onPress?: () => void
  linkTx?: TextProps['tx']
  showViewAll?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

export function SectionHeader(props: SectionHeaderProps) {
  const {
    type = 'primary',
    sectionTitle,
    onPress,
    linkTx = 'explore.viewAll',
    showViewAll = true,
    containerStyle,
  } = props
  return (
    <View style={[styles.row, containerStyle]}>
      <Text accessibilityRole="header" text={sectionTitle} style={[styles.title, titles[type]]} />
      {showViewAll && (
        <Pressable accessibilityRole="button" hitSlop={10} onPress={onPress} style={styles.link}>
          <Text tx={linkTx} style={styles.linkText} />
          <ChevronRight size={20} color={colors.palette.primary100} />
        </Pressable>
      )}
    </View>
  )
}

/**
 * Holds just what differs between the two types. It comes after `styles.title` in the list, so its
 * size joins the font and colour set there.
 */
const titles = { primary: { fontSize: 22, lineHeight: 32 }, secondary: { fontSize: 18, lineHeight: 28 } }

/**
 * The title may shrink, so a long one wraps within the row instead of pushing the link out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: {
    flexShrink: 1,
    fontFamily: typography.primary.bold,
    letterSpacing: 0,
    color: colors.palette.primary100,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontFamily: typography.primary.medium, fontSize: 16, lineHeight: 24, color: colors.palette.primary100 },
})
