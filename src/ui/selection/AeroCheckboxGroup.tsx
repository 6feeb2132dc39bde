/*
 * Draws a column of checkbox rows and keeps no selection itself. Each press hands the parent a new
 * list made by `toggled`, and the rows change once that list comes back as `selected`.
 */
import { View } from 'react-native'
import { toggled } from '@/model/toggled'
import { type Choice, ChoiceRow } from './ChoiceRow'

interface AeroCheckboxGroupProps<Value extends string | number> {
  options: readonly Choice<Value>[]
  selected?: readonly Value[]
  /** Called with the whole new list. */
  onSelect: (values: Value[]) => void
}

export function AeroCheckboxGroup<Value extends string | number>(props: AeroCheckboxGroupProps<Value>) {
  const { options, selected = [], onSelect } = props
  return (
    <View style={{ gap: 16 }}>
      {options.map(({ value, label }) => (
        <ChoiceRow
          key={value}
          role="checkbox"
          label={label}
          isChosen={selected.includes(value)}
          onPress={() => onSelect(toggled(selected, value))}
        />
      ))}
    </View>
  )
}
