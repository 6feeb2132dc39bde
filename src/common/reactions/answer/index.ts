export { reactionsAfter } from './reactionsAfter'
export { type Reactions, useReactions } from './useReactions'
