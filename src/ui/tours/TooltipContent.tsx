/*
 * Lays out the inside of a tour bubble: the text and a close button on top, the progress count and
 * the action button below. It keeps no state of its own, so the caller supplies the position and
 * decides in the two callbacks what a press does to the tour.
 */
import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { tw } from '../styling/tw'
import { growth } from '../text/growth'
import { Text } from '../text/Text'

interface TooltipContentProps {
  text: string
  /**
   * Printed as passed, with no offset, so the caller counts from 1: 2 with a total of 5 reads "2/
   * 5".
   */
  position: number
  total: number
  buttonText: string
  onButtonPress: () => void
  onClose: () => void
}

/** What a step of a tour says, how far the tour has come, and the ways on and out. */
export const TooltipContent = ({ text, position, total, buttonText, onButtonPress, onClose }: TooltipContentProps) => (
  <View style={tw('gap-4')}>
    <View style={tw('flex-row')}>
      <Text maxFontSizeMultiplier={growth.label} text={text} style={[tw('font-sofia text-white'), styles.text]} />
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.close')}
        hitSlop={14}
        onPress={onClose}
        style={styles.close}
      >
        <X size={16} color="#FFFFFF" />
      </Pressable>
    </View>
    <View style={tw('flex-row items-center justify-between')}>
      <Text style={tw('font-sofia text-xs text-white')}>
        {position}
        <Text style={styles.total}>{`/ ${total}`}</Text>
      </Text>
      <Pressable
        accessibilityRole="button"
        hitSlop={4}
        onPress={onButtonPress}
        style={({ pressed }) => [styles.button, pressed && tw('opacity-80')]}
      >
        <Text maxFontSizeMultiplier={growth.label} text={buttonText} style={tw('font-sofia-medium text-primary')} />
      </Pressable>
    </View>
  </View>
)

/**
 * The text takes eleven twelfths of its row and the close button the rest. `minHeight` lets the
 * action button grow with enlarged text; its 36 points plus a `hitSlop` of 4 above and below make
 * 44 to touch.
 */
const styles = StyleSheet.create({
  text: { flex: 11 },
  close: { flex: 1, alignItems: 'flex-end' },
  // The grey of the utility classes is too dark to be read on the bubble.
  total: { color: '#C4CAD6' },
  button: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
})
