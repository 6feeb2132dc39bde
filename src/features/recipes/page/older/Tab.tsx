/*
 * Draws one choice of a tab bar; which one is selected is held by the parent and comes in as
 * isSelected.
 */
import { Pressable, StyleSheet } from 'react-native'
import { colors, Text, typography } from '@/ui'

/** Half of a bar with two views to choose from. */
export const Tab = ({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={({ pressed }) => [styles.tab, isSelected && styles.selected, pressed && styles.pressed]}
  >
    <Text numberOfLines={1} text={label} style={[styles.label, isSelected && styles.selectedLabel]} />
  </Pressable>
)

/**
 * With flex 1 the tabs share the bar evenly. The height is fixed, which is why the label is kept
 * to one line. A selected tab swaps its colours, and a press only dims it.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, height: 45, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  selected: { backgroundColor: colors.text },
  pressed: { opacity: 0.8 },
  label: { fontFamily: typography.primary.bold, fontSize: 16, lineHeight: 22, color: colors.text },
  selectedLabel: { color: colors.textContrast },
})
