/*
 * Draws the card that stands for a page and knows nothing of the page's kind. The caller passes
 * ready values and nodes: either a `video` node, which sits outside the card's own press area, or
 * a picture address with an optional mark over it. The words below belong to the press area in
 * both cases.
 */
import FileText from 'lucide-react-native/icons/file-text'
import Video from 'lucide-react-native/icons/video'
import type { ReactNode } from 'react'
import { type DimensionValue, Pressable, StyleSheet, View } from 'react-native'
import { aeroTheme, Image, Text } from '@/ui'

interface PageCardProps {
  title: string
  picture?: string
  /** In the place of the picture, with a press of its own. */
  video?: ReactNode
  /** Over the picture. */
  mark?: ReactNode
  /**
   * With 0 or undefined the sign and the number are left out, but their line keeps its height of
   * 24.
   */
  minutes?: number
  /**
   * Chooses the sign beside the minutes, so it shows only where there are minutes.
   */
  isWatched?: boolean
  /**
   * Changes the font size of the title alone; its line height and least height stay the same.
   */
  isLarge?: boolean
  width: DimensionValue
  onPress: () => void
}

/** Something to read or to watch: its picture, its title and how long it takes. */
export function PageCard(props: PageCardProps) {
  const { title, picture, video, mark, minutes, isWatched, isLarge, width, onPress } = props
  const Sign = isWatched ? Video : FileText
  return (
    <View style={[styles.card, { width }]}>
      {video}
      <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
        {!video && (
          <View style={styles.picture}>
            <Image uri={picture} recyclingKey={picture} style={StyleSheet.absoluteFill} />
            {mark && <View style={styles.mark}>{mark}</View>}
          </View>
        )}
        <View style={styles.words}>
          <Text numberOfLines={2} text={title} style={[styles.title, isLarge && styles.large]} />
          <View style={styles.minutes}>
            {minutes ? (
              <>
                <Sign size={14} color={colors.brandPrimary} />
                <Text text={`${minutes} min`} style={styles.count} />
              </>
            ) : null}
          </View>
        </View>
      </Pressable>
    </View>
  )
}

const { colors, text } = aeroTheme
/**
 * Exported so that a thumbnail passed as `video` can be given the height that the picture would
 * have had.
 */
export const PICTURE_HEIGHT = 140
/**
 * The title's least height of 48 is two lines of 24, and two lines are also the most that it may
 * show. A title of one line therefore takes the same room as a longer one, and the minutes start
 * at the same height on neighbouring cards.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  pressed: { opacity: 0.8 },
  picture: { height: PICTURE_HEIGHT, backgroundColor: colors.backgroundTertiary },
  mark: { position: 'absolute', top: 12, left: 12 },
  words: { paddingHorizontal: 10, paddingTop: 10, paddingBottom: 8 },
  // Cards side by side line up, however long their titles are.
  title: { ...text.bold.sm, lineHeight: 24, minHeight: 48, marginBottom: 8, color: colors.brandPrimary },
  large: { fontSize: text.bold.base.fontSize },
  minutes: { height: 24, marginTop: 4, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  count: { ...text.medium.sm, color: colors.brandPrimary },
})
