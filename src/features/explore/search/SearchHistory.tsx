/*
 * Lists earlier search terms, with one button on each row to search again and another to remove
 * the term. It keeps no state: both presses go to the caller, and a changed history comes back as
 * new terms.
 */
import History from 'lucide-react-native/icons/history'
import X from 'lucide-react-native/icons/x'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

interface SearchHistoryProps {
  /**
   * Shown in the order given. Each term is the key of its row, so none may occur twice; the stored
   * history ensures this by dropping an earlier copy when a term is added.
   */
  terms: readonly string[]
  /**
   * Gets the term as stored. The list lets handled taps through while the keyboard is open, so the
   * first tap already chooses a row instead of just closing the keyboard.
   */
  onPress: (term: string) => void
  onRemove: (term: string) => void
}

/** What was searched for lately. */
export const SearchHistory = ({ terms, onPress, onRemove }: SearchHistoryProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" contentContainerStyle={styles.list}>
    {terms.map((term, index) => (
      <View key={term} style={[styles.row, index > 0 && styles.line]}>
        <Pressable accessibilityRole="button" onPress={() => onPress(term)} style={styles.term}>
          <History size={24} color={colors.textLighter} />
          <Text numberOfLines={1} text={term} style={styles.text} />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.remove', { name: term })}
          hitSlop={8}
          onPress={() => onRemove(term)}
          style={styles.remove}
        >
          <X size={24} color={colors.textLighter} />
        </Pressable>
      </View>
    ))}
  </ScrollView>
)

/**
 * Read by the component only when it draws, so standing below it does no harm.
 */
const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 12 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.borderPrimary },
  term: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...text.regular.base, flex: 1, color: colors.textDarker },
  remove: { width: 32, height: 32, alignItems: 'flex-end', justifyContent: 'center' },
})
