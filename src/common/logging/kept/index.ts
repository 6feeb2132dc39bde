export { dropKept, keep, leaveKept, letWait, sendKept } from './sendKept'
export { selectUnsavedReactions, type UnsavedReactions } from './unsavedReactions'
export type { AnswerOf, ArgsOf, WriteName } from './writes'
