import DateTimePicker from '@react-native-community/datetimepicker'

interface DateButtonProps {
  label: string
  value: Date
  locale: string
  disabled: boolean
  onChange: (date: Date) => void
}

/** The date that iOS itself writes on a dark bar, and lets a parent change in place. */
export const DateButton = ({ label, onChange, ...button }: DateButtonProps) => (
  <DateTimePicker
    {...button}
    mode="date"
    display="compact"
    themeVariant="dark"
    accessibilityLabel={label}
    onValueChange={(_, date) => onChange(date)}
  />
)
