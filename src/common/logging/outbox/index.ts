export { dropFromOutbox, leaveInOutbox, markMaybeSent, putInOutbox, sendFromOutbox } from './send'
export { selectUnsavedReactions, type UnsavedReactions } from './unsavedReactions'
export type { AnswerOf, ArgsOf, WriteName } from './writes'
