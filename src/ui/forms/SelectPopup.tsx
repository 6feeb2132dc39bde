import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { getColor, tw } from '../styling/tw'
import { Text } from '../text/Text'
import type { Option, OptionValue } from './options'

interface SelectPopupProps<Value extends OptionValue> {
  value: readonly Value[]
  /** May still be loading; a value that no option carries is shown once its option is there. */
  options?: readonly Option<Value>[]
  onPillPress: (value: Value) => void
  onOpen?: () => void
  invertColors?: boolean
}

/** The chosen values as pills; a press on a pill removes it, one beside them opens the choice. */
export function SelectPopup<Value extends OptionValue>(props: SelectPopupProps<Value>) {
  const { value, options = [], onPillPress, onOpen } = props
  useLanguage()
  return (
    <View style={[tw('w-full flex-row flex-wrap rounded-2xl'), styles.open]}>
      {/* It lies behind the pills, not around them: a screen reader reaches no button inside a button. */}
      {onOpen && value.length > 0 && (
        <Pressable
          accessibilityRole="button"
          aria-label={translate('common.select')}
          onPress={onOpen}
          style={StyleSheet.absoluteFill}
        />
      )}
      {value.map((entry) => {
        const label = options.find((option) => option.value === entry)?.label
        if (label === undefined) return null
        return (
          <Pressable
            key={entry}
            accessibilityRole="button"
            aria-label={translate('spoken.remove', { name: label })}
            hitSlop={4}
            onPress={() => onPillPress(entry)}
            style={[
              tw('min-h-9 flex-row items-center gap-2 rounded-full bg-white border px-4 mr-2 mt-2'),
              { borderColor: '#E1E1E1' },
            ]}
          >
            <Text style={tw('font-sofia text-sm text-primary')}>{label}</Text>
            <X size={8} strokeWidth={4} color={getColor('primary')} />
          </Pressable>
        )
      })}
    </View>
  )
}

// What lies behind the pills can be pressed between them.
const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' } })
