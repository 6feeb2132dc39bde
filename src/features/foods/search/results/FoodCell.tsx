import { memo } from 'react'
import { ALL_ALLERGENS } from '@/core/constants'
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { translate } from '@/i18n'
import { AeroFoodCard, CustomToast } from '@/ui'
import { useFoodFavourites } from '../../favourites'
import type { ListedFood } from './customFoods'

interface FoodCellProps {
  food: ListedFood
  width: number
  isTried: boolean
  isBabyAllergic: boolean
}

function open(food: ListedFood) {
  logCustomEvent(BRAZE_EVENTS.IngredientViewed, { ingredient: food.title })
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}

export const FoodCell = memo(function FoodCell({ food, width, isTried, isBabyAllergic }: FoodCellProps) {
  const { isFavourite, apiToggleFavourite } = useFoodFavourites({ food, source: 'foods-search-results' })

  async function toggleFavourite() {
    const isSaved = await apiToggleFavourite()
    if (!isSaved) CustomToast.show({ type: 'error', text1: translate('library.errorTitle') })
  }

  return (
    <AeroFoodCard
      width={width}
      title={food.title}
      src={food.image.sizes.lg || food.image.sizes.xl}
      foodType={food.categories[0]?.name}
      // A food of which nothing is known may contain anything.
      isAllergen={ALL_ALLERGENS.some((group) => !food.attributes.allergens?.includes(group))}
      isBabyAllergic={isBabyAllergic}
      isTried={isTried}
      isFavourite={isFavourite}
      showFavouriteButton={!food.isCustom}
      onFavouritePress={toggleFavourite}
      onPress={() => open(food)}
    />
  )
})
