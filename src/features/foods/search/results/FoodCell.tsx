import { memo } from 'react'
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { mayContainAllergen } from '@/model/allergens'
import { isOwnFood } from '@/model/foods'
import { AeroFoodCard } from '@/ui'
import type { ListedFood } from './customFoods'

interface FoodCellProps {
  food: ListedFood
  width: number
  isTried: boolean
  isBabyAllergic: boolean
  isFavourite: boolean
  toggleFavourite: (food: ListedFood, isFavourite: boolean) => void
}

function open(food: ListedFood) {
  logCustomEvent(BRAZE_EVENTS.IngredientViewed, { ingredient: food.title })
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}

export const FoodCell = memo(function FoodCell({ food, isFavourite, toggleFavourite, ...others }: FoodCellProps) {
  return (
    <AeroFoodCard
      {...others}
      title={food.title}
      src={food.image.sizes.lg || food.image.sizes.xl}
      foodType={food.categories[0]?.name}
      isAllergen={mayContainAllergen(food.attributes.allergens)}
      isFavourite={isFavourite}
      showFavouriteButton={!isOwnFood(food)}
      onFavouritePress={() => toggleFavourite(food, isFavourite)}
      onPress={() => open(food)}
    />
  )
})
