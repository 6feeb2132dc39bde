import { useCallback, useState } from 'react'
import { FoodPicker } from '@/common/picking'
import { goBack, navigate, Routes, useParams } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { resetTrackerFoodLog, setTrackerSelectedFoods } from './foodLog'
import { eatenFoods, setTrackerMealFoods } from './mealLog'

/** What was eaten, or what was eaten with one meal: the route's `mealId` says which. */
export function TrackerSelectFoodsScreenV3() {
  const { mealId } = useParams(Routes.trackerSelectFoodsV3)
  return mealId ? <FoodsOfMeal mealId={mealId} /> : <FoodsOfDay />
}

const texts = () => ({
  title: translate('tastara.tracker.addFood'),
  placeholder: translate('tastara.tracker.searchFoodPlaceholder'),
  ownFoodPlaceholder: translate('tastara.tracker.customFoodPlaceholder'),
  button: translate('tastara.tracker.confirmSelectionTracker'),
  marks: 'babyAllergic' as const,
})

const report = (foods: readonly PickedFood[]) =>
  trackPostHog('tracker_food_selected', { foods: foods.map(({ title }) => title) })

/** Each tick is kept at once, so that the way there and back changes nothing. */
function FoodsOfDay() {
  const dispatch = useAppDispatch()
  const chosen = useAppSelector(({ trackerFoodLog }) => trackerFoodLog.selectedFoods)
  const onChange = useCallback((foods: PickedFood[]) => void dispatch(setTrackerSelectedFoods(foods)), [dispatch])
  return (
    <FoodPicker
      {...texts()}
      chosen={chosen}
      onChange={onChange}
      onConfirm={() => {
        report(chosen)
        navigate(Routes.trackerConfirmFoodsV3)
      }}
      onBack={() => {
        dispatch(resetTrackerFoodLog())
        goBack()
      }}
    />
  )
}

/** The meal changes only when the parent confirms. */
function FoodsOfMeal({ mealId }: { mealId: string }) {
  const dispatch = useAppDispatch()
  const state = useAppSelector(({ trackerMealLog }) => trackerMealLog)
  const [chosen, setChosen] = useState(() => {
    const meal = state.selectedMeals.find(({ id }) => id === mealId)
    return meal ? eatenFoods(state, meal) : []
  })
  return (
    <FoodPicker
      {...texts()}
      chosen={chosen}
      onChange={setChosen}
      onConfirm={() => {
        report(chosen)
        dispatch(setTrackerMealFoods({ mealId, foods: chosen }))
        goBack()
      }}
    />
  )
}
