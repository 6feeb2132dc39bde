import { logWholeMeal } from '@/common/logging/logWholeMeal'
import { useBadgeRecord } from '@/common/milestones'
import { tellThatNotMarked } from '@/common/path'
import { mayHaveCausedReaction } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { type OrvantaSerie, orvantaApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'

const { getCurrentOrvantaItem, markRecipeAsDone } = orvantaApi.endpoints

/** Whether this meal is the last one open of a series. */
const isLastOf = ({ recipes = [] }: OrvantaSerie, recipeId: string): boolean =>
  recipes.some(({ sys, isDone }) => sys.id === recipeId && !isDone) &&
  recipes.every(({ sys, isDone }) => isDone || sys.id === recipeId)

function celebrate({ allergen = '', allergenImage = '' }: OrvantaSerie) {
  navigate(Routes.tabs, { screen: Routes.home, params: { screen: Routes.home } })
  navigate(Routes.orvantaIntroducedCompleted, { allergen, allergenImageUrl: allergenImage })
}

/**
 * Cooks a meal of the older path: logs it with all its foods, shows the way to the tracker, looks for badges, and
 * celebrates the series of an allergen that it ends. What became of it: "celebrated" has left the screen.
 */
export function useCookMeal(): (recipeId: string) => Promise<'refused' | 'cooked' | 'celebrated'> {
  useBadgeRecord(useAppSelector(({ ui }) => ui.isFirstTabDrawn))

  return async (recipeId) => {
    const babyId = selectActiveBabyId(store.getState())
    // The next answer no longer holds a series that this meal ends.
    const serie = getCurrentOrvantaItem.select({ babyId })(store.getState()).data?.currentSerie
    const isCooked = await logWholeMeal(babyId, recipeId, (earlierLogIds) =>
      store.dispatch(markRecipeAsDone.initiate({ babyId, recipeId, logRecipe: true, earlierLogIds })),
    )
    if (!isCooked) {
      tellThatNotMarked()
      return 'refused'
    }
    if (!serie || !isLastOf(serie, recipeId) || mayHaveCausedReaction(babyId, serie.allergen ?? '')) return 'cooked'
    celebrate(serie)
    return 'celebrated'
  }
}
