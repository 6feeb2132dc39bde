export { LogsButton, MarkAsTriedBar } from './MarkAsTriedBar'
export { reportReaction } from './reportReaction'
export type { LoggedSubject } from './subject'
export { useLogging } from './useLogging'
