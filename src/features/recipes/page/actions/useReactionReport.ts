import { reportReaction } from '@/common/logging'
import { keep, sendKept } from '@/common/logging/kept'
import { apiGetRecipeByIdAWS } from '@/content'
import { openTracker } from '@/core/navigation'
import { i18n } from '@/i18n'
import { allergensToReportOfRecipe, possibleAllergensIn } from '@/model/allergens'
import type { Recipe } from '../useRecipe'

/**
 * The foods of a meal that may have caused a reaction, by id: without them it would be kept with the meal alone, where
 * nobody looks for it. The page may still be loading or have failed, so they are asked for; nothing when they can't be had.
 */
async function suspectsIn(recipeId: string, content: Recipe['content']): Promise<string[] | undefined> {
  const known = content ?? (await apiGetRecipeByIdAWS(recipeId, i18n.locale).catch(() => undefined))?.data.recipeContent
  const suspects = known?.foodsInRecipeCollection.filter((food) => possibleAllergensIn(food).length > 0)
  return suspects && [...new Set(suspects.map(({ id }) => id))]
}

/** Logs the meal for today with how the baby reacted. `onGiveUp` is for a parent who comes back without a choice. */
export function useReactionReport(babyId: string, recipe: Recipe, onGiveUp: () => void) {
  return () => {
    const { id: recipeId, shownTitle, allergens, content } = recipe
    return reportReaction({
      source: 'meal',
      title: shownTitle,
      allergen: allergens,
      asked: { allergens: allergensToReportOfRecipe(allergens) },
      async send(log, typed) {
        const meal = { babyId, recipeId, ...log }
        keep('logCustomizedRecipe', meal, typed)
        const foodReactionsIds = await suspectsIn(recipeId, content)
        if (!foodReactionsIds) return { error: 'The foods of the meal are not known' }
        const suspects = foodReactionsIds.length > 0 && { foodReactionsIds }
        return sendKept('logCustomizedRecipe', { ...meal, ...suspects }, typed)
      },
      openLogs: () => openTracker(),
      onGiveUp,
    })
  }
}
