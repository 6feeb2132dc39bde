export interface BirthDateInputProps {
  /** Nothing until the parent has chosen. */
  value?: Date
  maximumDate: Date
  onChange: (date: Date) => void
}
