import {
  type AnsweredFood,
  apiSlice,
  askNow,
  type OrvantaItem,
  orvantaApi,
  recipesApi,
  TRACKED_TAGS,
} from '@/core/rest'
import { store } from '@/core/store'
import { readMealLogs } from '@/model/logs'

type Chapter = OrvantaItem | null | undefined

/** Whether a chapter waits for a meal, by itself or for the series under way. */
const isOpenIn = (chapter: Chapter, recipeId: string): boolean =>
  [
    ...(chapter?.recipes ?? []).filter(({ isFromSerie }) => !isFromSerie),
    ...(chapter?.currentSerie?.recipes ?? []).filter(({ isDone }) => !isDone),
  ].some(({ sys }) => sys.id === recipeId)

const DAY_MS = 24 * 60 * 60 * 1000

/** The foods of a meal that the baby has had lately. */
async function findLogged(babyId: string, recipeId: string): Promise<{ data?: AnsweredFood[]; error?: unknown }> {
  const { data, error } = await store.dispatch(askNow(recipesApi.endpoints.getAllRecipeLogs, babyId))
  if (error) return { error }
  const log = readMealLogs(data.recipes).find((meal) => meal.recipeId === recipeId)
  const isRecent = log && Date.now() - log.ts * 1000 < DAY_MS
  return { data: isRecent ? log.customFoodIds.map((food) => ({ food })) : undefined }
}

interface CookedMeal {
  babyId: string
  recipeId: string
  /** The chapter as the page showed it on which the parent marks the meal. */
  shown: Chapter
  earlierLogIds: readonly string[]
}

/**
 * Marks a meal as cooked, and answers its foods. When the page showed it as open and it no longer is, the other parent has
 * marked the same meal: it isn't logged twice. One that was done before is cooked again, and so is one that they have discarded.
 */
export async function markCooked({ shown, ...meal }: CookedMeal): Promise<{ data?: AnsweredFood[]; error?: unknown }> {
  const { babyId, recipeId } = meal
  if (isOpenIn(shown, recipeId)) {
    const { data: chapter, error } = await store.dispatch(
      askNow(orvantaApi.endpoints.getCurrentOrvantaItem, { babyId }),
    )
    if (error) return { error }
    const logged = isOpenIn(chapter, recipeId) ? {} : await findLogged(babyId, recipeId)
    // The parent is shown the way to the tracker, which may not know of it yet.
    if (logged.data) store.dispatch(apiSlice.util.invalidateTags([...TRACKED_TAGS]))
    if (logged.data || logged.error) return logged
  }
  return store.dispatch(orvantaApi.endpoints.markRecipeAsDone.initiate({ ...meal, logRecipe: true }))
}
