/*
 * Draws a wrapping row of options and reports presses, keeping no selection of its own. The caller
 * passes in what is selected, a press works out the next value from that, and the row changes once
 * the caller passes the new value back. Each option is drawn by `Pill`, which can also be used
 * alone.
 */
import Square from 'lucide-react-native/icons/square'
import SquareCheck from 'lucide-react-native/icons/square-check'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { toggled } from '@/model/toggled'
import { getColor, Text, tw } from '@/ui'

type Variant = 'pill' | 'checkbox'
/**
 * The value is both what is compared with the selection and the React key, so it has to be unique
 * among the options.
 */
type Option<Value> = { label: string; value: Value }

interface PillsPickerProps<Value> {
  options: readonly Option<Value>[]
  variant?: Variant
  containerStyles?: StyleProp<ViewStyle>
  pillContainerStyles?: StyleProp<ViewStyle>
}

/**
 * `multiple` decides the types of `value` and `onChange` together. The picker reads these three
 * through `props`, because TypeScript narrows the union there.
 */
type Choice<Value> =
  | { multiple: true; value: readonly Value[]; onChange: (value: Value[], pressed: Value) => void }
  | { multiple?: false; value?: Value; onChange: (value: Value, pressed: Value) => void }

/** Choices of which one, or with `multiple` any number, is taken. */
export function PillsPicker<Value extends string>(props: PillsPickerProps<Value> & Choice<Value>) {
  const { options, variant, containerStyles, pillContainerStyles } = props
  const isSelected = (option: Value) => (props.multiple ? props.value.includes(option) : props.value === option)

  // With `multiple`, the caller gets the whole new list and the value that was pressed. Otherwise
  // a press on the selected option does nothing: with 'a' selected, 'a' makes no call and 'b'
  // calls `onChange('b', 'b')`. A single choice can thus be changed but not taken back.
  const press = (pressed: Value) => {
    if (props.multiple) props.onChange(toggled(props.value, pressed), pressed)
    else if (!isSelected(pressed)) props.onChange(pressed, pressed)
  }

  return (
    <View style={[styles.row, containerStyles]}>
      {options.map(({ label, value }) => (
        <Pill
          key={value}
          label={label}
          variant={variant}
          isSelected={isSelected(value)}
          onPress={() => press(value)}
          containerStyles={pillContainerStyles}
        />
      ))}
    </View>
  )
}

interface PillProps {
  label: string
  onPress: () => void
  isSelected: boolean
  containerStyles?: StyleProp<ViewStyle>
  variant?: Variant
}

/**
 * Without a variant it is a pill, whose colours show the selection. A checkbox takes the full
 * width and shows it by its icon. The caller's styles come last in the array, so they win over
 * both.
 */
export const Pill = ({ label, onPress, isSelected, containerStyles, variant = 'pill' }: PillProps) => {
  const Box = isSelected ? SquareCheck : Square
  const isBox = variant === 'checkbox'
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={[isBox ? styles.line : [styles.pill, isSelected ? styles.selected : styles.resting], containerStyles]}
    >
      <Text text={label} style={isBox ? [tw('flex-1 font-sofia-medium text-base text-primary')] : styles.label} />
      {isBox && <Box size={24} color={isSelected ? '#FFB715' : getColor('gray-300')} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  line: { width: '100%', flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  pill: { paddingHorizontal: 16, paddingVertical: 8, borderWidth: 1, borderRadius: 999 },
  selected: { backgroundColor: getColor('yellow-10'), borderColor: '#FFB715' },
  resting: { backgroundColor: getColor('tertiary'), borderColor: getColor('gray-200') },
  label: { ...tw('font-europa text-primary'), letterSpacing: 0.4, lineHeight: 25.2 },
})
