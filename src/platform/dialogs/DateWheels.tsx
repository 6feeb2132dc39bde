import DateTimePicker from '@react-native-community/datetimepicker'

interface DateWheelsProps {
  label: string
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  locale?: string
  /** With every turn. */
  onChange: (date: Date) => void
}

/** The wheels of iOS, wherever a page or a sheet holds them. */
export const DateWheels = ({ label, onChange, ...wheels }: DateWheelsProps) => (
  <DateTimePicker
    {...wheels}
    mode="date"
    display="spinner"
    accessibilityLabel={label}
    onValueChange={(_, date) => onChange(date)}
  />
)
