import { pickReactions } from '@/common/reactions'
import { openTracker } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { type NewMealLog, useLogCustomizedRecipeMutation } from '@/core/rest'
import { translate } from '@/i18n'
import { allergensToReportOfRecipe, possibleAllergensIn } from '@/model/allergens'
import { getCalendarKey, getTsFromCalendarKey } from '@/model/days'
import type { Recipe } from '../useRecipe'
import type { ShowToast } from './useListChanges'

/** Logs the meal for today with how the baby reacted. `onGiveUp` is for a parent who comes back without a choice. */
export function useReactionReport(babyId: string, recipe: Recipe, showToast: ShowToast, onGiveUp: () => void) {
  const [logMeal] = useLogCustomizedRecipeMutation()
  const words = (key: 'successToast' | 'successToastAction') =>
    translate(`tastara.recipeDetailsScreen.allergenReactionBottomSheet.${key}`)

  async function send(log: NewMealLog) {
    const { error } = await logMeal({ babyId, ...log })
    // The same log again: what the service has taken after all is found by its moment.
    if (error) showToast(translate('common.tryLater'), 'error', 3000, translate('common.askAgain'), () => send(log))
    else showToast(words('successToast'), 'success', 3000, words('successToastAction'), () => openTracker())
  }

  return async () => {
    const { id: recipeId, allergens, content } = recipe
    trackPostHog(POSTHOG_EVENTS.babyReactionFlowStarted, { source: 'meal', allergen: allergens })
    const reactions = await pickReactions({ allergens: allergensToReportOfRecipe(allergens) })
    if (!reactions) return onGiveUp()
    const suspects = content?.foodsInRecipeCollection.filter((food) => possibleAllergensIn(food).length > 0) ?? []
    const foodReactionsIds = [...new Set(suspects.map(({ id }) => id))]
    const calendarKey = getCalendarKey()
    await send({
      recipeId,
      calendarKey,
      ts: getTsFromCalendarKey(calendarKey),
      reactions,
      ...(foodReactionsIds.length > 0 && { foodReactionsIds }),
    })
  }
}
