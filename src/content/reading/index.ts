export type * from './answers'
export { contentClient } from './client'
export { apiGetDisclaimerFood, apiGetDisclaimerGlobal } from './disclaimers'
export { apiGetHighRiskFoodsIds } from './highRiskFoods'
export {
  useArticle,
  useArticles,
  useExploreTabFeaturedContent,
  useGuideTopicComponent,
  useGuideTypeFoodList,
  useGuideTypeTopicList,
  useGuideWeek,
  useGuideWeeks,
  useMainLibrary,
  useQuotes,
  useReferralPage,
  useTAAllergens,
  useTips,
} from './hooks'
export { setCorrectLocaleString } from './locale'
export { apiGetRecipeByIdAWS } from './recipe'
export type { Content } from './useContent'
