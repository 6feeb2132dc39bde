export { isOwnFoodWaiting } from './ownFoods'
export { dropFromOutbox, leaveInOutbox, markMaybeSent, putInOutbox, sendFromOutbox } from './send'
export { selectUnsavedReactions } from './unsavedReactions'
export type { AnswerOf, ArgsOf, WriteName } from './writes'
