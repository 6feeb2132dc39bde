import { reportReaction } from '@/common/logging'
import { openTracker } from '@/core/navigation'
import { useLogCustomizedRecipeMutation } from '@/core/rest'
import { allergensToReportOfRecipe, possibleAllergensIn } from '@/model/allergens'
import type { Recipe } from '../useRecipe'

/** Logs the meal for today with how the baby reacted. `onGiveUp` is for a parent who comes back without a choice. */
export function useReactionReport(babyId: string, recipe: Recipe, onGiveUp: () => void) {
  const [logMeal] = useLogCustomizedRecipeMutation()
  return () => {
    const { id: recipeId, allergens, content } = recipe
    const suspects = content?.foodsInRecipeCollection.filter((food) => possibleAllergensIn(food).length > 0) ?? []
    const foodReactionsIds = [...new Set(suspects.map(({ id }) => id))]
    return reportReaction({
      source: 'meal',
      allergen: allergens,
      asked: { allergens: allergensToReportOfRecipe(allergens) },
      send: (log) => logMeal({ babyId, recipeId, ...log, ...(foodReactionsIds.length > 0 && { foodReactionsIds }) }),
      openLogs: () => openTracker(),
      onGiveUp,
    })
  }
}
