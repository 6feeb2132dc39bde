/** Records of the content store that no screen reads. Whoever comes to need one imports it from here. */
import { byId, whole } from '../hooks'
import { QUERY_GUIDE_WEEK, QUERY_GUIDE_WEEKS } from './guideWeeks'
import { QUERY_ALL_ARTICLES, QUERY_ALL_QUOTES, QUERY_ALL_TIPS } from './wholeLists'

export * from './foodPage'
export * from './guideWeeks'
export * from './wholeLists'

export const useArticles = whole(() => QUERY_ALL_ARTICLES)
export const useGuideWeek = byId(() => QUERY_GUIDE_WEEK)
export const useGuideWeeks = whole(() => QUERY_GUIDE_WEEKS)
export const useQuotes = whole(() => QUERY_ALL_QUOTES)
export const useTips = whole(() => QUERY_ALL_TIPS)
