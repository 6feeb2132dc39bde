export { LogSheets, type OpenedLogSheet } from './LogSheets'
export { LogsButton, MarkAsTriedBar } from './MarkAsTriedBar'
export { reportReaction } from './reportReaction'
export type { LoggedSubject } from './subject'
