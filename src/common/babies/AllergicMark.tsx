import { useMemo } from 'react'
import { View } from 'react-native'
import { useShared } from '@/core/rest'
import { type FoodToJudge, foodHolds, type MealToJudge, mealHolds } from '@/model/allergens'
import { AeroStatusBadgeComponent } from '@/ui'
import { allergiesOfActive } from './useBabyAllergies'

/** Whether the active baby is allergic to a food or a meal, for lists whose cards bear the mark themselves. */
export function useAllergyMarks() {
  const reactsTo = useShared(allergiesOfActive, (allergies) => allergies)
  return useMemo(
    () => ({
      isAllergicFood: (food: FoodToJudge) => foodHolds(food, reactsTo),
      isAllergicMeal: (meal: MealToJudge) => mealHolds(meal, reactsTo),
    }),
    [reactsTo],
  )
}

type AllergicMarkProps = { food: FoodToJudge; meal?: undefined } | { meal: MealToJudge; food?: undefined }

/**
 * The mark of a food or a meal that the active baby is allergic to; nothing for any other. Every tile that the kit's
 * cards don't draw bears it.
 */
export function AllergicMark({ food, meal }: AllergicMarkProps) {
  const { isAllergicFood, isAllergicMeal } = useAllergyMarks()
  const isAllergic = food ? isAllergicFood(food) : isAllergicMeal(meal)
  if (!isAllergic) return null
  // The badge stands at the upper edge of a row by itself.
  return (
    <View>
      <AeroStatusBadgeComponent status="babyAllergic" withText />
    </View>
  )
}
