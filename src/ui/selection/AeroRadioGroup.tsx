/*
 * Draws a question with one answer as a column of radio rows. The parent holds the answer: a press
 * only reports the row's value, and the mark moves when `selected` changes.
 */
import { View } from 'react-native'
import { type Choice, ChoiceRow } from './ChoiceRow'

interface AeroRadioGroupProps<Value extends string | number> {
  options: readonly Choice<Value>[]
  selected?: Value | null
  /** Called on every press, also on the chosen row. */
  onSelect: (value: Value) => void
  /** For those who can't see it above the answers. */
  question?: string
}

export function AeroRadioGroup<Value extends string | number>(props: AeroRadioGroupProps<Value>) {
  const { options, selected, onSelect, question } = props
  // React needs distinct keys among siblings, so with a repeated value the index is added: 1 and 1
  // become `1-0` and `1-1`.
  const areDistinct = new Set(options.map(({ value }) => value)).size === options.length
  return (
    <View accessibilityRole="radiogroup" aria-label={question} style={{ gap: 16 }}>
      {options.map(({ value, label }, index) => (
        <ChoiceRow
          key={areDistinct ? value : `${value}-${index}`}
          role="radio"
          label={label}
          isChosen={value === selected}
          onPress={() => onSelect(value)}
        />
      ))}
    </View>
  )
}
