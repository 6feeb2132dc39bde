export { reactionsAfter } from './reactionsAfter'
export { reactionsNow } from './reactionsNow'
export { type Reactions, useReactions } from './useReactions'
export { whenToPraise } from './whenToPraise'
