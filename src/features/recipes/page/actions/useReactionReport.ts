import { reportReaction } from '@/common/logging'
import { sendFromOutbox } from '@/common/logging/outbox'
import { suspectsAmong } from '@/common/logging/suspects'
import { allergensToReportOfRecipe } from '@/model/allergens'
import type { Recipe } from '../useRecipe'

/** Logs the meal for today with how the baby reacted. `onGiveUp` is for a parent who comes back without a choice. */
export function useReactionReport(babyId: string, recipe: Recipe, openLogs: () => void, onGiveUp: () => void) {
  return () => {
    const { id: recipeId, shownTitle, allergens = [], content } = recipe
    const foodReactionsIds = content && suspectsAmong(content.foodsInRecipeCollection)
    return reportReaction({
      source: 'meal',
      title: shownTitle,
      allergen: allergens,
      asked: { allergens: allergensToReportOfRecipe(allergens) },
      send: (log, typed) =>
        sendFromOutbox('logCustomizedRecipe', { babyId, recipeId, foodReactionsIds, ...log }, typed),
      openLogs,
      onGiveUp,
    })
  }
}
