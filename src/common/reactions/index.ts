export {
  pickOlderReactions,
  pickReactions,
  pickReactionsForSheet,
  type ReactionRequest,
  wayBack,
} from './pickReactions'
export { openSevereReactionArticle } from './severeReaction'
