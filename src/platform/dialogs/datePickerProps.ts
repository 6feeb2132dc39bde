export interface DatePickerProps {
  isOpen: boolean
  /** What the date is about. */
  title: string
  /** A local calendar day at any time. */
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  locale?: string
  doneLabel: string
  cancelLabel: string
  /** Only for a date that was confirmed. */
  onChange: (date: Date) => void
  onClose: () => void
}
