export { Calendar, type CalendarDot, useShownMonth } from './Calendar'
export { DayPicker } from './DayPicker'
export { monthAfter, weeksOf } from './months'
