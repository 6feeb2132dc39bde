export type * from './answers'
export { contentClient } from './client'
export { apiGetDisclaimerFood, apiGetDisclaimerGlobal } from './disclaimers'
export { apiGetHighRiskFoodsIds } from './highRiskFoods'
export {
  useArticle,
  useExploreTabFeaturedContent,
  useGuideTopicComponent,
  useGuideTypeFoodList,
  useGuideTypeTopicList,
  useMainLibrary,
  useReferralPage,
  useTAAllergens,
} from './hooks'
export { setCorrectLocaleString } from './locale'
export { apiGetRecipeByIdAWS } from './recipe'
export type { Content } from './useContent'
