export { pickReactions, pickReactionsForSheet, type ReactionRequest } from './pickReactions'
export { openSevereReactionArticle } from './severeReaction'
