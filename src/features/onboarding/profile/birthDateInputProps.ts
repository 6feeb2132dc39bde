/**
 * Gives both birth date inputs the same props, so either fits the page.
 */
export interface BirthDateInputProps {
  value: Date
  maximumDate: Date
  onChange: (date: Date) => void
}
