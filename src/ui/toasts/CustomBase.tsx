/*
 * Draws a white card with up to two short texts and a left edge whose colour tells the kind.
 * Without `onPress` the card is disabled and has no button role.
 */
import { Pressable, StyleSheet } from 'react-native'
import { getColor } from '../styling/tw'
import { Text } from '../text/Text'
import { colors } from '../tokens/colors'
import { typography } from '../tokens/typography'
import type { CardRequest, ToastLayout } from './shown'

const edges = { success: '#69C779', error: '#FE6301', info: '#87CEFA' }

interface CustomBaseProps extends CardRequest {
  /**
   * `logRecipe` is drawn by a panel of its own. A layout that stays in this type needs an entry in
   * `edges`, which is looked up by it.
   */
  type: Exclude<ToastLayout, 'logRecipe'>
}

/** The card of a confirmation, a failure or a notice. */
export const CustomBase = ({ type, text1, text2, onPress }: CustomBaseProps) => (
  <Pressable
    accessibilityRole={onPress ? 'button' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.card, { borderLeftColor: edges[type] }]}
  >
    {text1 ? <Text numberOfLines={2} text={text1} style={styles.title} /> : null}
    {text2 ? <Text numberOfLines={2} text={text2} style={[styles.text, { color: getColor('gray-300') }]} /> : null}
  </Pressable>
)

/**
 * Two lines of 16 make 32 points at the normal text size. `Text` doubles the limit to four lines
 * where the phone's text is large.
 */
const small = { fontSize: 12, lineHeight: 16 }

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 20,
    paddingVertical: 15,
    gap: 6,
    borderLeftWidth: 5,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 16px rgba(23, 25, 35, 0.16)',
    elevation: 6,
  },
  title: { ...small, fontFamily: typography.primary.semibold, color: colors.text },
  text: { ...small, fontFamily: typography.primary.regular },
})
