/*
 * Fills BelowFold for a food's page: the chosen section, then the related meals, or at most ten
 * guides where there are none. A press on a meal is tracked before the recipe opens within the
 * food routes.
 */
import { memo } from 'react'
import type { View } from 'react-native'
import { ForYouGuidesV3 } from '@/common/library'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useLanguage } from '@/i18n'
import type { FoodDetails, RelatedRecipe } from '@/model/records'
import { FoodDetailsScreenSectionContentV3 } from '../sections/FoodDetailsScreenSectionContentV3'
import { BelowFold } from './BelowFold'

function openMeal(meal: RelatedRecipe) {
  trackPostHog(POSTHOG_EVENTS.foodMealIdeasClicked, { recipeName: meal.title })
  navigate(Routes.food, { screen: Routes.foodRecipeDetails, params: meal })
}

type FoodDetailsBelowFoldV3Props = { food: FoodDetails; scrollTo: (target: View | null) => void }

/**
 * memo skips a redraw while food and scrollTo keep their identity, so a caller that makes a new
 * scrollTo each time loses the gain.
 */
export const FoodDetailsBelowFoldV3 = memo(function FoodDetailsBelowFoldV3(props: FoodDetailsBelowFoldV3Props) {
  const { food, scrollTo } = props
  // memo holds back redraws that come from the parent, so the component asks for the language
  // itself.
  useLanguage()
  return (
    <BelowFold
      section={<FoodDetailsScreenSectionContentV3 food={food} scrollTo={scrollTo} />}
      meals={food.relatedRecipesCollection}
      onMealPress={openMeal}
      withoutMeals={
        <ForYouGuidesV3 title="Recommended for you" showViewAllButton={false} displayMode="carousel" maxItems={10} />
      }
    />
  )
})
