import { selectedLanguageSelector, useAppSelector } from '@/core/store'
import type { Maybe } from '@/model/records/maybe'
import type { Choice } from './client'
import { setCorrectLocaleString } from './locale'
import { useContent } from './useContent'

type Variables = { id: string; locale: string }

/** The locale of the chosen language; texts follow when the parent changes it. */
const useLocale = () => setCorrectLocaleString(useAppSelector(selectedLanguageSelector))

/** Asks for nothing as long as there is no id. */
export const byId =
  <Answer>(choose: Choice<Answer, Variables>) =>
  (id: Maybe<string>) =>
    useContent(choose, { id: id ?? '', locale: useLocale() }, { skip: !id })

export const whole =
  <Answer>(choose: Choice<Answer, Pick<Variables, 'locale'>>, fetchPolicy?: 'cache-first') =>
  () =>
    useContent(choose, { locale: useLocale() }, { fetchPolicy })

export const useArticle = byId((documents) => documents.QUERY_ARTICLE_BY_ID)
export const useGuideTypeFoodList = byId((documents) => documents.QUERY_GUIDE_TYPE_FOOD_LIST_BY_ID)
export const useGuideTypeTopicList = byId((documents) => documents.QUERY_GUIDE_TYPE_TOPIC_LIST_BY_ID)
export const useGuideTopicComponent = byId((documents) => documents.QUERY_TOPIC_COMPONENT_BY_ID)

export const useTAAllergens = whole((documents) => documents.QUERY_TA_ALLERGENS)
export const useMainLibrary = whole((documents) => documents.QUERY_MAIN_LIBRARY)
export const useReferralPage = whole((documents) => documents.QUERY_REFERRAL_PAGE)

/** Changes rarely: it is asked for once in each language. */
export const useExploreTabFeaturedContent = whole(
  (documents) => documents.QUERY_EXPLORE_TAB_FEATURED_CONTENT,
  'cache-first',
)
