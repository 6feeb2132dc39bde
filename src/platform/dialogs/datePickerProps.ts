export interface DatePickerProps {
  isOpen: boolean
  /** A local calendar day at any time. */
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  locale?: string
  doneLabel: string
  onChange: (date: Date) => void
  onClose: () => void
}
