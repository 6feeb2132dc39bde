/*
 * Opens what a search found and reports it. For meals, guides and articles the click is reported
 * first, then the page opens with its origin among the parameters, so that later events can name
 * the same search. Click and origin both need the query id, the index and an object id; if one is
 * missing, the click is dropped and the origin stays empty, yet the page still opens. Foods come
 * without a finder and only log an event.
 */
import { type ArticleCard, clickedObjectIDsAfterSearch, type GuideCard, viewedObjectIDs } from '@/content'
import { navigate, Routes, type SearchOrigin } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import type { FoodCard, RecipeCard } from '@/model/records'
import { readingTitle } from '@/model/records/titles'

/** The search that found a list, as the search vendor's events name it. */
export type Finder = { queryID?: string; indexName?: string }

type Hit = { id: string; objectID?: string }

/**
 * `||` and not `??`, so an empty `objectID` falls back to `id` as well.
 */
const idOf = ({ id, objectID }: Hit) => objectID || id

/** Pages that know where they were found report later what became of it. */
function originOf({ queryID, indexName }: Finder, hit: Hit): SearchOrigin {
  const objectID = idOf(hit)
  // The empty object spreads into nothing, so a page opened without a search gets no origin keys
  // at all.
  return queryID && indexName && objectID
    ? { algoliaQueryID: queryID, algoliaIndex: indexName, algoliaObjectID: objectID }
    : {}
}

/** `position` counts from 0. */
function reportClick({ queryID, indexName: index }: Finder, hit: Hit, position: number, eventName: string) {
  const objectID = idOf(hit)
  if (!queryID || !index || !objectID) return
  // Positions are sent counting from 1: the first card, at 0, is reported as 1.
  clickedObjectIDsAfterSearch({ index, queryID, objectIDs: [objectID], positions: [position + 1], eventName })
}

export function reportViews({ indexName: index }: Finder, hits: readonly Hit[], eventName: string): void {
  // Views need no `queryID`, only the index; if no usable id is left, nothing is sent.
  const objectIDs = hits.map(idOf).filter(Boolean)
  if (index && objectIDs.length > 0) viewedObjectIDs({ index, objectIDs, eventName })
}

const reportIngredient = (ingredient: string) => logCustomEvent(BRAZE_EVENTS.IngredientViewed, { ingredient })

export function openFood(food: FoodCard): void {
  reportIngredient(food.title)
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}

export function openMeal(meal: RecipeCard, finder: Finder, position: number): void {
  reportClick(finder, meal, position, 'Meal Clicked')
  reportIngredient(meal.title)
  // The origin is spread last, so its keys win over any of the same name in the meal.
  navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { ...meal, ...originOf(finder, meal) } })
}

/** Courses are guides that nobody reports on: they come without a finder. */
export function openGuide(guide: GuideCard, finder: Finder, position: number): void {
  reportClick(finder, guide, position, 'Guide Clicked')
  // Only this one content type opens as foods; whatever else comes is opened as topics.
  const type = guide.contentType === 'appGuidesTypeFoodList' ? 'foods' : 'topics'
  navigate(Routes.guideDetails, { id: guide.id, type, ...originOf(finder, guide) })
}

export const pictureOfArticle = ({ appFeatureImage, image }: ArticleCard) => appFeatureImage.sizes.lg || image.sizes.lg
export const titleOfArticle = ({ appTitle, title }: ArticleCard) => readingTitle(appTitle || title)

export function openArticle(article: ArticleCard, finder: Finder, position: number): void {
  reportClick(finder, article, position, 'Article Clicked')
  // The card uses the same two functions, so the preview matches what was tapped.
  const preview = { title: titleOfArticle(article), picture: pictureOfArticle(article) }
  navigate(Routes.article, { id: article.id, preview, ...originOf(finder, article) })
}
