/*
 * Draws one noted entry as a pressable row: its day on the left, its title on the right and up to
 * three lines of its words below. The row holds no state; the note comes ready from outside and
 * the press is handed back through onPress. A title that is undefined shows as a grey bar, so the
 * words can be read before the name is there.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { AeroSkeletonView, aeroTheme, Text } from '@/ui'
import { noteDay } from './noteDays'
import type { ShownNote } from './useShownNotes'

interface NoteRowProps {
  note: ShownNote
  onPress: () => void
}

/** A note of the day; a press opens all of it. */
export const NoteRow = ({ note: { item, title, text: words }, onPress }: NoteRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.head}>
      <Text text={noteDay(item.log.calendarKey)} style={styles.strong} />
      {title === undefined ? (
        <AeroSkeletonView width={96} height={14} borderRadius={7} backgroundColor={colors.backgroundTertiary} />
      ) : (
        <Text numberOfLines={2} text={title} style={[styles.strong, styles.title]} />
      )}
    </View>
    <Text numberOfLines={3} text={words} style={styles.words} />
  </Pressable>
)

/**
 * Declared below the component that reads them, which works because they are read on drawing,
 * after the module has run.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    gap: 2,
    marginHorizontal: 20,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
  },
  pressed: { opacity: 0.7 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  strong: { ...text.bold.base, color: colors.brandPrimary },
  title: { flex: 1, textAlign: 'right' },
  words: { ...text.regular.sm, color: colors.textLighter },
})
