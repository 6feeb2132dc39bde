/*
 * Lists the recipes that a search finds and keeps the ticked ones in the meal log in the store. A
 * tick replaces the whole list of ticked meals there. Confirming loads the foods that ticked meals
 * still lack, puts the completed meals into the log as selected and opens the page that confirms
 * them.
 */
import { useCallback, useMemo } from 'react'
import { AllergiesNotKnown, ReactionBadge, useBabyInFront } from '@/common/babies'
import { PickerPage, PickerRow, usePickedSearch } from '@/common/picking'
import { MealsNotKnown, useMealContents } from '@/common/recipes'
import { apiGetRecipeByIdAWS, recipesSearch } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { i18n, translate } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { ErrorHandler, useBusy } from '@/ui'
import {
  mealWizard,
  setTrackerSelectedMeals,
  type TickedMeal,
  type TrackerSelectedMeal,
  tickTrackerMeals,
} from './mealLog'

/**
 * Keeps of a recipe card what the log needs. An empty `foodsWithDetails` becomes undefined, just
 * like a missing one, so that `withFoods` loads the foods; an empty array would count as known
 * there, because `[]` is truthy.
 */
const toChosen = ({ id, title, image, allergens, foodsWithDetails }: RecipeCard): TickedMeal => ({
  id,
  title,
  image,
  allergens,
  foods: foodsWithDetails?.length
    ? foodsWithDetails.map(({ allergenFree, ...food }) => ({ ...food, attributes: { allergens: allergenFree } }))
    : undefined,
})

async function withFoods(meal: TickedMeal): Promise<TrackerSelectedMeal> {
  if (meal.foods) return { ...meal, foods: meal.foods }
  const { data } = await apiGetRecipeByIdAWS(meal.id, i18n.locale)
  return { ...meal, foods: data.recipeContent.foodsInRecipeCollection }
}

/** Which meals were eaten. */
export function TrackerSelectMealsScreenV3() {
  const dispatch = useAppDispatch()
  const search = usePickedSearch(recipesSearch)
  const { list } = search
  const { tickedMeals: chosen, babyId } = useAppSelector(mealWizard.of)
  useBabyInFront(babyId)

  // Memoized for the sake of the empty case as well: `useMealContents` gets the same array until
  // `list` changes, not a new `[]` at each render.
  const meals = useMemo(() => (list.state === 'known' ? list.data.results : []), [list])
  const { fill, contents } = useMealContents(meals)
  const renderRow = useCallback(
    ({ item: meal }: { item: RecipeCard }) => {
      // One pass answers two questions. With a and b ticked, row a finds others [b], and 1 < 2
      // says it is chosen, so a tap stores [b]. Row c finds [a, b], 2 < 2 fails, and a tap stores
      // [a, b, c].
      const others = chosen.filter(({ id }) => id !== meal.id)
      const isChosen = others.length < chosen.length
      return (
        <PickerRow
          title={meal.title}
          picture={meal.image.sizes.md}
          look="meal"
          badge={<ReactionBadge meal={fill(meal)} />}
          isChosen={isChosen}
          onToggle={() => dispatch(tickTrackerMeals(isChosen ? others : [...chosen, toChosen(fill(meal))]))}
        />
      )
    },
    [chosen, dispatch, fill],
  )

  const [isConfirming, confirm] = useBusy(async () => {
    trackPostHog('tracker_meals_selected', { meals: chosen.map(({ title }) => title) })
    try {
      // The loads run at the same time, and the meals keep the order of the ticks. The dispatch
      // waits for the last of them, so a single failure leaves the selected meals as they were;
      // the ticks stay too, and confirming can be tried again.
      dispatch(setTrackerSelectedMeals(await Promise.all(chosen.map(withFoods))))
      navigate(Routes.trackerConfirmMealV3)
    } catch (error) {
      ErrorHandler({ text1: translate('error.troubleRetrievingRecipes'), error })
    }
  })

  return (
    <PickerPage
      title={translate('tastara.tracker.addMeal')}
      placeholder={translate('tastara.tracker.searchMealPlaceholder')}
      label={translate('tastara.tracker.meals')}
      button={translate('tastara.tracker.confirmSelectionTracker')}
      notSearched={translate('error.troubleRetrievingRecipes')}
      search={search}
      above={
        <>
          <AllergiesNotKnown />
          <MealsNotKnown contents={contents} />
        </>
      }
      items={meals}
      renderItem={renderRow}
      canConfirm={chosen.length > 0}
      isConfirming={isConfirming}
      onConfirm={confirm}
    />
  )
}
