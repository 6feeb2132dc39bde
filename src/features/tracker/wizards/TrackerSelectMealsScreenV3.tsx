import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo, useState } from 'react'
import { AllergicMark, AllergiesNotKnown } from '@/common/babies'
import { PickerPage, PickerRow, usePickedSearch } from '@/common/picking'
import { apiGetRecipeByIdAWS, recipesSearch } from '@/content'
import { goBack, navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { store, useAppDispatch } from '@/core/store'
import { i18n, translate } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { ErrorHandler, useBusy } from '@/ui'
import { resetTrackerMealLog, setTrackerSelectedMeals, type TrackerSelectedMeal } from './mealLog'

/** Its foods may still have to be loaded. */
type ChosenMeal = Omit<TrackerSelectedMeal, 'foods'> & Partial<Pick<TrackerSelectedMeal, 'foods'>>

const toChosen = ({ id, title, image, allergens, foodsWithDetails }: RecipeCard): ChosenMeal => ({
  id,
  title,
  image,
  allergens,
  foods: foodsWithDetails?.length
    ? foodsWithDetails.map(({ allergenFree, ...food }) => ({ ...food, attributes: { allergens: allergenFree } }))
    : undefined,
})

async function withFoods(meal: ChosenMeal): Promise<TrackerSelectedMeal> {
  if (meal.foods) return { ...meal, foods: meal.foods }
  const { data } = await apiGetRecipeByIdAWS(meal.id, i18n.locale)
  return { ...meal, foods: data.recipeContent.foodsInRecipeCollection }
}

/** Which meals were eaten. */
export function TrackerSelectMealsScreenV3() {
  const dispatch = useAppDispatch()
  const search = usePickedSearch(recipesSearch)
  const { list } = search
  const [chosen, setChosen] = useState<ChosenMeal[]>([])
  // The next page may have taken a meal out since.
  useFocusEffect(useCallback(() => setChosen(store.getState().trackerMealLog.selectedMeals), []))

  const meals = useMemo(() => (list.state === 'known' ? list.data.results : []), [list])
  const renderRow = useCallback(
    ({ item: meal }: { item: RecipeCard }) => {
      const others = chosen.filter(({ id }) => id !== meal.id)
      const isChosen = others.length < chosen.length
      return (
        <PickerRow
          title={meal.title}
          picture={meal.image.sizes.md}
          shape="square"
          badge={<AllergicMark meal={meal} />}
          isChosen={isChosen}
          onToggle={() => setChosen(isChosen ? others : [...chosen, toChosen(meal)])}
        />
      )
    },
    [chosen],
  )

  const [isConfirming, confirm] = useBusy(async () => {
    trackPostHog('tracker_meals_selected', { meals: chosen.map(({ title }) => title) })
    try {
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
      above={<AllergiesNotKnown />}
      items={meals}
      renderItem={renderRow}
      canConfirm={chosen.length > 0}
      isConfirming={isConfirming}
      onConfirm={confirm}
      onBack={() => {
        dispatch(resetTrackerMealLog())
        goBack()
      }}
    />
  )
}
