/*
 * Fills the lower part of a food's page from its full record: the sections, the related recipes
 * and, for a food without any, a row of other foods.
 */
import { memo } from 'react'
import { navigate, Routes } from '@/core/navigation'
import { useLanguage } from '@/i18n'
import type { FoodDetails, RelatedRecipe } from '@/model/records'
import { FoodDetailsScreenSectionContent } from '../../sections/FoodDetailsScreenSectionContent'
import { BelowFold } from '../BelowFold'
import { MoreFoodItems } from './MoreFoodItems'

/**
 * Stands outside the component, so `BelowFold` gets the same function at each drawing.
 */
const openMeal = (meal: RelatedRecipe) => navigate(Routes.food, { screen: Routes.foodRecipeDetails, params: meal })

export const FoodDetailsBelowFold = memo(function FoodDetailsBelowFold({ food }: { food: FoodDetails }) {
  // While `food` stays the same object, `memo` stops redraws from the parent, so the hook is
  // called in here.
  useLanguage()
  return (
    <BelowFold
      section={<FoodDetailsScreenSectionContent food={food} />}
      meals={food.relatedRecipesCollection}
      onMealPress={openMeal}
      withoutMeals={<MoreFoodItems currentFood={food} />}
    />
  )
})
