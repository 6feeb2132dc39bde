export { reactionsAfter } from './reactionsAfter'
export { type Reactions, useReactions } from './useReactions'
export { whenToPraise } from './whenToPraise'
