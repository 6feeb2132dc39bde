/*
 * Searches the content index for guides, articles and recipes and returns finished cards. The
 * language picks the index, facet filters on contentType pick the kinds of content, and the
 * helpers for cards reshape the hits. The universal search sorts one mixed answer into three
 * groups, whereas the other two searches ask for a single kind.
 */
import type { Language } from '@/i18n'
import { type RecipeCard, type RecipeHit, transformRecipesSearchResults } from '@/model/records'
import { contentIndex } from '../clients/contentIndex'
import {
  type ArticleCard,
  type ArticleHit,
  type GuideCard,
  type GuideHit,
  replaceCoverImageFieldWithImageObject,
  replaceFeatureImageFieldWithImageObject,
} from './contentCards'

type Chosen = Language | null
type Search = { term: string; locale: Language }

export type UniversalSearchResult = {
  results: { guides: GuideCard[]; meals: RecipeCard[]; articles: ArticleCard[] }
  queryID?: string
}

/**
 * Only "es" changes the name: prod_generic_search becomes prod_generic_search_es. For "en", null
 * or undefined the name stays as it is.
 */
const inLanguage = (name: string, language?: Chosen) => (language === 'es' ? `${name}_es` : name)

/** The index of guides and articles. */
export const getAlgoliaGenericSearchIndex = (language?: Chosen) =>
  contentIndex(inLanguage('prod_generic_search', language))

/** The name of the index that holds recipes beside guides and articles. */
export const getAlgoliaGenericSearchV2IndexName = (language?: Chosen) => inLanguage('prod_generic_search_v2', language)

export const getAlgoliaGenericSearchV2Index = (language?: Chosen) =>
  contentIndex(getAlgoliaGenericSearchV2IndexName(language))

/**
 * Within an inner list of facet filters one match is enough, so [GUIDES] finds both types. Passed
 * flat, the two would both have to match, and no guide has two types.
 */
const GUIDES = ['contentType:appGuidesTypeFoodList', 'contentType:appGuidesTypeTopics']
const RECIPES = 'contentType:pageRecipe'
const ARTICLES = 'contentType:pageArticle'

/**
 * An article without the flag is left out, just like one where it is false.
 */
const shownInApp = ({ showInApp }: ArticleHit) => showInApp === true

/** Events about a result name it by the id that the index gave it. */
const withObjectID = <Hit extends { id: string; objectID?: string }>(hit: Hit): Hit => ({
  ...hit,
  objectID: hit.objectID ?? hit.id,
})

export async function algoliaUniversalSearch({ term, locale }: Search): Promise<UniversalSearchResult> {
  // The query id is in the answer because clickAnalytics is on. The four types share one inner
  // list, so a hit needs to be just one of them.
  const { hits, queryID } = await getAlgoliaGenericSearchV2Index(locale).search<
    GuideHit | ArticleHit | (RecipeHit & { contentType: 'pageRecipe' })
  >(term, { clickAnalytics: true, facetFilters: [[...GUIDES, RECIPES, ARTICLES]] })
  const guides: GuideHit[] = []
  const meals: RecipeHit[] = []
  const articles: ArticleHit[] = []
  // Hits keep the order of the index within their group, but their rank across the groups is lost.
  // The last branch takes whatever is neither recipe nor article for a guide, so a type added to
  // the filter above needs a branch of its own here.
  for (const hit of hits) {
    if (hit.contentType === 'pageRecipe') meals.push(hit)
    else if (hit.contentType === 'pageArticle') articles.push(withObjectID(hit))
    else guides.push(withObjectID(hit))
  }
  return {
    results: {
      guides: replaceCoverImageFieldWithImageObject(guides),
      meals: transformRecipesSearchResults(meals),
      articles: replaceFeatureImageFieldWithImageObject(articles.filter(shownInApp)),
    },
    queryID,
  }
}

export async function apiGuidesSearchAlgolia({ term, locale }: Search): Promise<GuideCard[]> {
  const { hits } = await getAlgoliaGenericSearchIndex(locale).search<GuideHit>(term, { facetFilters: [GUIDES] })
  return replaceCoverImageFieldWithImageObject(hits)
}

export async function apiArticlesSearchAlgolia({
  term,
  locale,
  targetAgeGroup,
}: Search & { targetAgeGroup?: string }): Promise<ArticleCard[]> {
  const { hits } = await getAlgoliaGenericSearchIndex(locale).search<ArticleHit>(term, {
    facetFilters: [ARTICLES],
    ...(targetAgeGroup && { filters: `targetAgeGroup:"${targetAgeGroup}"` }),
  })
  // The flag is checked after the index has answered, so fewer articles can come back than the
  // index found, or even none.
  return replaceFeatureImageFieldWithImageObject(hits.filter(shownInApp))
}
