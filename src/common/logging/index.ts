export { LogSheets, type OpenedLogSheet } from './LogSheets'
export { LogsButton, MarkAsTriedBar } from './MarkAsTriedBar'
export type { LoggedSubject } from './subject'
