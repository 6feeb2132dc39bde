/*
 * Shows reactions as removable chips, shortened to a few when the caller offers a way to see the
 * rest. The caller owns the array: a cross hands back a new one through `onChange`, and the "+"
 * chip only calls `onMore`.
 */
import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

interface ReactionChipsProps {
  reactions: readonly string[]
  onChange: (reactions: string[]) => void
  disabled?: boolean
  /** Shows the others, where only the first few stand there. */
  onMore?: () => void
}

const FEW = 3

/** The reactions noted so far, each with a cross that takes it away. */
export function ReactionChips({ reactions, onChange, disabled = false, onMore }: ReactionChipsProps) {
  if (reactions.length === 0) return null
  // The texts serve as React keys, so duplicates must go; a Set keeps the order in which they
  // first appear.
  const all = [...new Set(reactions)]
  // Shortened only if `onMore` exists, as hidden reactions would otherwise be out of reach.
  const shown = onMore ? all.slice(0, FEW) : all
  // Counted without duplicates: five different reactions with `onMore` show three and "+2". With
  // three or fewer this is "+0", but the chip that would carry it isn't drawn.
  const more = `+${all.length - shown.length}`
  // A cross filters the full `reactions`, not the shown ones, so hidden reactions survive and
  // every copy of the removed one goes.
  return (
    <View style={styles.chips}>
      {shown.map((reaction) => (
        <View key={reaction} style={styles.chip}>
          <Text text={reaction} style={styles.text} />
          <Pressable
            accessibilityRole="button"
            aria-label={translate('spoken.remove', { name: reaction })}
            disabled={disabled}
            hitSlop={{ top: 8, bottom: 8, right: 8 }}
            onPress={() => onChange(reactions.filter((other) => other !== reaction))}
            style={styles.cross}
          >
            <X size={16} color={colors.brandPrimary} />
          </Pressable>
        </View>
      ))}
      {shown.length < all.length && (
        <Pressable
          accessibilityRole="button"
          aria-label={`${more} ${translate('reactions.reactions')}`}
          disabled={disabled}
          hitSlop={8}
          onPress={onMore}
          style={[styles.chip, styles.more]}
        >
          <Text text={more} style={styles.text} />
        </Pressable>
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The cross measures 36 by 32, and its hit slop widens the touch area to 44 by 48. It has none on
 * the left, where the text is.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: 12,
    backgroundColor: colors.warningTertiary,
  },
  more: { paddingRight: 12 },
  text: { ...text.regular.sm, flexShrink: 1, paddingVertical: 6, color: colors.brandPrimary },
  cross: { width: 36, height: 32, alignItems: 'center', justifyContent: 'center' },
})
