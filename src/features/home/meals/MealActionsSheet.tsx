/*
 * Offers three actions for the chosen meal: mark it as cooked, skip it, or put it on a list. Each
 * handler works on the meal that the sheet shows, reports the choice and then hands over to the
 * parent, which owns the chosen meal and closes the sheet by clearing it. Only marking waits for
 * an answer, and meanwhile the other two actions are disabled.
 */
import Bookmark from 'lucide-react-native/icons/bookmark'
import Check from 'lucide-react-native/icons/check'
import X from 'lucide-react-native/icons/x'
import { useBadgeWatch } from '@/common/milestones'
import { useMarkAsTried } from '@/common/path'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { useBusy, useSheetOf } from '@/ui'
import { Action } from './Action'
import { eventOf, type HomeRecipeItem } from './homeMeals'
import { MealSheet } from './MealSheet'
import { logPlannedMeal } from './plannedMeals'

interface MealActionsSheetProps {
  babyId: string
  /** The sheet is open while there is one. */
  meal: HomeRecipeItem | undefined
  /**
   * Has to close this sheet as well, since skipping doesn't call onClose itself.
   */
  onDiscard: (meal: HomeRecipeItem) => void
  onClose: () => void
}

/** What can be done with a meal that is to be cooked next. */
export function MealActionsSheet({ babyId, meal: asked, onDiscard, onClose }: MealActionsSheetProps) {
  const { sheet, shown: meal } = useSheetOf(asked)
  const markAsTried = useMarkAsTried(asked !== undefined)
  const watchBadges = useBadgeWatch(babyId, asked !== undefined)
  useLanguage()

  // Planned meals leave before the report, so their choices aren't counted here.
  const choose = (actionType: string, chosen: HomeRecipeItem) => {
    if (chosen.isFromMealPlan) return
    trackPostHog(POSTHOG_EVENTS.taMealActionSelected, { actionType, ...eventOf(chosen) })
  }
  // The two kinds are logged in different ways. When a planned meal isn't logged, the early return
  // skips onClose and the sheet stays open for another try.
  const [isMarking, mark] = useBusy(async () => {
    if (!meal) return
    choose('tried', meal)
    if (meal.isFromMealPlan) {
      if (!(await logPlannedMeal(babyId, meal, watchBadges))) return
    } else {
      trackPostHog(POSTHOG_EVENTS.mealLogged, { source: 'home-meal-action', recipeName: meal.title })
      const { sys, skillId, isFromCompletedSkill, foodsCollection } = meal
      // A meal that comes without its foods counts as having 0.
      const foodsCount = foodsCollection?.items.length ?? 0
      await markAsTried({ recipeId: sys.id, skillId, isFromCompletedSkill, foodsCount })
    }
    onClose()
  })
  const discard = () => {
    if (!meal) return
    choose('discarded', meal)
    onDiscard(meal)
  }
  // The sheet is told to close before the list screen opens, so that it isn't left open over it.
  const addToList = () => {
    if (!meal) return
    choose('addedToList', meal)
    onClose()
    navigate(Routes.recipesAddToListModal, { recipeId: meal.sys.id })
  }

  return (
    <MealSheet sheet={sheet} meal={meal} isBusy={isMarking} onDismiss={onClose}>
      <Action text={translate('guide.markAsCooked')} icon={Check} isBusy={isMarking} onPress={mark} />
      <Action text={translate('guide.skipRecipe')} icon={X} isDisabled={isMarking} onPress={discard} />
      <Action text={translate('guide.addToList')} icon={Bookmark} isDisabled={isMarking} onPress={addToList} />
    </MealSheet>
  )
}
