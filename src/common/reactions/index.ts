export { pickReactions, type ReactionRequest } from './pickReactions'
export { openSevereReactionArticle } from './severeReaction'
