/*
 * Draws a record of options as a bordered column of radio rows, of which at most one is marked.
 * The choice is held by the caller: a press calls `onChange` with the key of its row, or with null
 * when that row is the chosen one, and the mark moves once a new `value` comes in. The group takes
 * its spoken name from the `Question` context.
 */
import Check from 'lucide-react-native/icons/check'
import { use } from 'react'
import { Pressable, View } from 'react-native'
import { getColor, tw } from '../styling/tw'
import { Text } from '../text/Text'
import { type KeyedOptions, listOptions } from './options'
import { Question } from './Question'

interface RadioInlineProps<Key extends string> {
  options: KeyedOptions<Key>
  value?: Key | null
  onChange: (key: Key | null) => void
}

/** One choice or none: a press on the chosen row clears it. */
export function RadioInline<Key extends string>({ options, value, onChange }: RadioInlineProps<Key>) {
  const rows = listOptions(options)
  return (
    <View accessibilityRole="radiogroup" aria-label={use(Question)} style={tw('w-full')}>
      {rows.map(({ key, label }, index) => {
        // Null or undefined as `value` equals no key, so no row is checked.
        const isChosen = key === value
        // The first row draws its whole border; later rows drop their top edge, so two neighbours
        // share one line.
        const isFirst = index === 0
        return (
          <Pressable
            key={key}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChange(isChosen ? null : key)}
            style={[
              tw('w-full min-h-11 flex-row items-center justify-between bg-white px-4 border'),
              { borderColor: '#E1E1E1' },
              isFirst ? tw('rounded-t-2xl') : tw('border-t-0'),
              !isFirst && index === rows.length - 1 && tw('rounded-b-2xl'),
            ]}
          >
            <Text style={tw('shrink py-1 font-sofia text-normal text-primary')}>{label}</Text>
            {isChosen && <Check size={18} color={getColor('primary')} />}
          </Pressable>
        )
      })}
    </View>
  )
}
