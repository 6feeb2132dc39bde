/*
 * Lists options as checkbox rows inside a `ChoicePanel`. The chosen values belong to the caller: a
 * press sends out the list that `toggled` makes from the current one, and the ticks follow the
 * `value` that comes back.
 */
import Check from 'lucide-react-native/icons/check'
import { Pressable, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { toggled } from '@/model/toggled'
import { tw } from '../styling/tw'
import { Text } from '../text/Text'
import { ChoicePanel } from './ChoicePanel'
import type { Option, OptionValue } from './options'

interface FlexSelectProps<Value extends OptionValue> {
  /**
   * Each value also serves as the React key of its row, so no two options may share one.
   */
  options: readonly Option<Value>[]
  value: readonly Value[]
  onChange: (value: Value[]) => void
  /**
   * Carries no values, since the caller already has them from `onChange`; there is nothing to undo
   * or confirm on closing.
   */
  onClose: () => void
  title?: string
}

/** Any number of choices. Every press reaches the caller at once; closing only ends the choice. */
export function FlexSelect<Value extends OptionValue>(props: FlexSelectProps<Value>) {
  const { options, value, onChange, onClose, title } = props
  useLanguage()
  return (
    <ChoicePanel title={title} button={translate('filters.search')} onClose={onClose}>
      {options.map((option) => {
        // Compared by value and strictly: with a `value` of ['a'], the option 'a' is ticked and
        // 'b' isn't. A chosen value that has no option shows nowhere.
        const isChosen = value.includes(option.value)
        return (
          <Pressable
            key={option.value}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onChange(toggled(value, option.value))}
            style={[tw('min-h-12 py-1 flex-row items-center rounded-xl px-4 mb-2'), { backgroundColor: '#f9f9f9' }]}
          >
            <View
              style={[
                tw('items-center justify-center border-2 border-primary rounded mr-3'),
                { width: 18, height: 18 },
                isChosen && tw('bg-primary'),
              ]}
            >
              {isChosen && <Check size={10} strokeWidth={5} color="#FFFFFF" />}
            </View>
            <Text numberOfLines={2} style={tw('shrink font-sofia text-normal text-primary')}>
              {option.label}
            </Text>
          </Pressable>
        )
      })}
    </ChoicePanel>
  )
}
