/*
 * Stacks a title beside an icon, optional details and an optional action on a translucent dark
 * panel. The panel and the action are separate pressables, so a press on the action runs its own
 * handler and not the panel's. The texts pass `growth.label` themselves, as `Text` would let them
 * grow up to 2 without a line limit.
 */
import Carrot from 'lucide-react-native/icons/carrot'
import { Pressable, StyleSheet, View } from 'react-native'
import { growth } from '../text/growth'
import { Text } from '../text/Text'
import { typography } from '../tokens/typography'
import type { CardRequest } from './shown'

/** The dark panel that confirms a meal's logged ingredients and leads to the tracker. */
export const LogRecipeToast = ({ text1, text2, onPress, action }: CardRequest) => (
  <Pressable onPress={onPress} style={styles.panel}>
    <View style={styles.heading}>
      <Carrot size={24} color="#FFFFFF" />
      <Text maxFontSizeMultiplier={growth.label} text={text1} style={[styles.text, styles.title]} />
    </View>
    {text2 ? <Text maxFontSizeMultiplier={growth.label} text={text2} style={[styles.text, styles.details]} /> : null}
    {action ? (
      <Pressable accessibilityRole="button" hitSlop={12} onPress={action.onPress} style={styles.action}>
        <Text maxFontSizeMultiplier={growth.label} text={action.text} style={[styles.text, styles.actionText]} />
      </Pressable>
    ) : null}
  </Pressable>
)

/**
 * `text` comes first in each style list, so `details` can raise the line height from 24 to 28 and
 * `actionText` can change the family.
 */
const styles = StyleSheet.create({
  panel: {
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.72)',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontFamily: typography.primary.regular, fontSize: 16, lineHeight: 24, color: '#FFFFFF' },
  title: { flex: 1 },
  details: { lineHeight: 28 },
  action: { alignSelf: 'flex-start' },
  actionText: { fontFamily: typography.primary.medium, textDecorationLine: 'underline' },
})
