/*
 * Draws options side by side as a radio group that scrolls sideways when they don't fit. The
 * caller owns the choice, and the group takes its spoken name from the `Question` context around
 * it.
 */
import { use } from 'react'
import { Pressable, ScrollView, View } from 'react-native'
import { tw } from '../styling/tw'
import { Text } from '../text/Text'
import type { Option, OptionValue } from './options'
import { Question } from './Question'

interface PickerProps<Value extends OptionValue> {
  options?: readonly Option<Value>[]
  value?: Value
  /**
   * Also called when the chosen segment is pressed again; a choice can't be taken back here.
   */
  onChange?: (value: Value) => void
}

/** One choice out of a few, as a row of joined segments. */
export function Picker<Value extends OptionValue>({ options = [], value, onChange }: PickerProps<Value>) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tw('items-center')}>
      <View accessibilityRole="radiogroup" aria-label={use(Question)} style={tw('flex-row')}>
        {options.map((option, index) => {
          const isChosen = option.value === value
          // Segments draw no right border except the last, so neighbours share one line: three
          // options make four upright lines. A lone option is both first and last, and is rounded
          // on both sides.
          const isLast = index === options.length - 1
          return (
            <Pressable
              key={option.value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChange?.(option.value)}
              style={[
                tw('min-h-11 justify-center px-4 border-t border-b border-l'),
                { borderColor: '#E1E1E1' },
                tw(isChosen ? 'bg-primary' : 'bg-white'),
                index === 0 && tw('rounded-l-2xl'),
                isLast && tw('rounded-r-2xl border-r'),
              ]}
            >
              <Text style={tw(`font-sofia text-normal ${isChosen ? 'text-white' : 'text-primary'}`)}>
                {option.label}
              </Text>
            </Pressable>
          )
        })}
      </View>
    </ScrollView>
  )
}
