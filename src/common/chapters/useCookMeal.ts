import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useMilestonesTracker } from '@/common/milestones'
import { tellThatNotMarked } from '@/common/path'
import { navigate, openTracker, Routes } from '@/core/navigation'
import { isLost, type OrvantaSerie, orvantaApi, recipesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

const { getCurrentOrvantaItem, markRecipeAsDone } = orvantaApi.endpoints

type Meal = { babyId: string; recipeId: string }

/** The logs that a meal had before it was first sent. A second try needs the same ones, also from another screen. */
const earlierLogs = new Map<string, readonly string[]>()

async function earlierLogIds({ babyId, recipeId }: Meal): Promise<readonly string[]> {
  const request = recipesApi.endpoints.getAllRecipeLogs.initiate(babyId, { forceRefetch: true, subscribe: false })
  const { recipes } = await store.dispatch(request).unwrap()
  return recipes.find((meal) => meal.recipeId === recipeId)?.logs.map(({ id }) => id) ?? []
}

/** The foods that were logged; nothing when the meal was refused. */
async function logMeal(meal: Meal) {
  const key = `${meal.babyId} ${meal.recipeId}`
  try {
    const known = earlierLogs.get(key) ?? (await earlierLogIds(meal))
    earlierLogs.set(key, known)
    const request = markRecipeAsDone.initiate({ ...meal, logRecipe: true, earlierLogIds: known })
    const foods = await store.dispatch(request).unwrap()
    earlierLogs.delete(key)
    return foods
  } catch (error) {
    if (!isLost(error)) earlierLogs.delete(key)
    return undefined
  }
}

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
  const { top } = useSafeAreaInsets()
  const { captureCurrentState, checkForNewMilestones } = useMilestonesTracker()

  return async (recipeId) => {
    const babyId = selectActiveBabyId(store.getState())
    // The next answer no longer holds a series that this meal ends.
    const serie = getCurrentOrvantaItem.select({ babyId })(store.getState()).data?.currentSerie
    captureCurrentState(babyId)
    const foods = await whileBusy(() => logMeal({ babyId, recipeId }))
    if (!foods) {
      tellThatNotMarked()
      return 'refused'
    }
    void checkForNewMilestones(babyId)
    CustomToast.show({
      type: 'logRecipe',
      position: 'top',
      topOffset: top + 10,
      text1: translate('common.ingredientsTracked.title', { ingredients: foods.length }),
      text2: translate('common.ingredientsTracked.description'),
      props: {
        ctaTitle: translate('common.ingredientsTracked.cta'),
        ctaAction() {
          openTracker()
          CustomToast.hide()
        },
      },
    })
    if (!serie || !isLastOf(serie, recipeId)) return 'cooked'
    celebrate(serie)
    return 'celebrated'
  }
}
