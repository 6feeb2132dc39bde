/**
 * Props for a control that shows one day and reports another through `onChange`.
 */
export interface DayBarProps {
  calendarKey: string
  disabled: boolean
  onChange: (calendarKey: string) => void
}
