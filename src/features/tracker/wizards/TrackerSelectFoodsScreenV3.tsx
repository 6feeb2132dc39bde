/*
 * Lets a parent pick foods in one shared picker, for a whole day or for a single meal. For a day,
 * the picker's choice lives in the food log in the store and is written there at each change. For
 * a meal, it lives in local state, filled from the meal log, and goes back to that log on
 * confirmation. Both report the titles before they leave the page.
 */
import { useCallback, useState } from 'react'
import { useBabyInFront } from '@/common/babies'
import { FoodPicker } from '@/common/picking'
import { goBack, navigate, Routes, useParams } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { foodWizard, setTrackerSelectedFoods } from './foodLog'
import { eatenFoods, mealWizard, setTrackerMealFoods } from './mealLog'

/** What was eaten, or what was eaten with one meal: the route's `mealId` says which. */
export function TrackerSelectFoodsScreenV3() {
  const { mealId } = useParams(Routes.trackerSelectFoodsV3)
  return mealId ? <FoodsOfMeal mealId={mealId} /> : <FoodsOfDay />
}

/**
 * A function, so that the texts are translated at each render, in the language of that moment, and
 * not once when the module loads.
 */
const texts = () => ({
  title: translate('tastara.tracker.addFood'),
  placeholder: translate('tastara.tracker.searchFoodPlaceholder'),
  ownFoodPlaceholder: translate('tastara.tracker.customFoodPlaceholder'),
  button: () => translate('tastara.tracker.confirmSelectionTracker'),
  addsTo: 'tracker' as const,
})

const report = (foods: readonly PickedFood[]) =>
  trackPostHog('tracker_food_selected', { foods: foods.map(({ title }) => title) })

/** Each tick is kept at once, so that the way there and back changes nothing. */
function FoodsOfDay() {
  const dispatch = useAppDispatch()
  const { selectedFoods: chosen, babyId } = useAppSelector(foodWizard.of)
  useBabyInFront(babyId)
  const onChange = useCallback((foods: PickedFood[]) => void dispatch(setTrackerSelectedFoods(foods)), [dispatch])
  return (
    <FoodPicker
      {...texts()}
      chosen={chosen}
      onChange={onChange}
      onConfirm={(foods) => {
        report(foods)
        navigate(Routes.trackerConfirmFoodsV3)
      }}
    />
  )
}

/** The meal changes only when the parent confirms. */
function FoodsOfMeal({ mealId }: { mealId: string }) {
  const dispatch = useAppDispatch()
  const state = useAppSelector(mealWizard.of)
  // Worked out once, when the page mounts: a later change of the meal log doesn't reach these
  // ticks. A meal that isn't among the selected ones starts with none.
  const [chosen, setChosen] = useState(() => {
    const meal = state.selectedMeals.find(({ id }) => id === mealId)
    return meal ? eatenFoods(state, meal) : []
  })
  return (
    <FoodPicker
      {...texts()}
      chosen={chosen}
      onChange={setChosen}
      onConfirm={(foods) => {
        report(foods)
        // The reducer takes `foods` as all that was eaten of this meal, so a food that was
        // unticked here loses its tick there too.
        dispatch(setTrackerMealFoods({ mealId, foods }))
        goBack()
      }}
    />
  )
}
