/*
 * Fits a listed food to the card and binds the card's presses to that food. Width, tried state and
 * reaction pass through unchanged.
 */
import { memo } from 'react'
import { mayContainAllergen } from '@/model/allergens'
import { isOwnFood } from '@/model/foods'
import { AeroFoodCard, type ReactionMark } from '@/ui'
import type { ListedFood } from './customFoods'
import { openListed } from './openListed'

interface FoodCellProps {
  food: ListedFood
  width: number
  isTried: boolean
  reaction: ReactionMark | undefined
  isFavourite: boolean
  /**
   * Takes the state before the press, not the wanted one. It should keep its identity between
   * renders, or the memo is lost on every cell.
   */
  toggleFavourite: (food: ListedFood, isFavourite: boolean) => void
}

export const FoodCell = memo(function FoodCell({ food, isFavourite, toggleFavourite, ...others }: FoodCellProps) {
  return (
    <AeroFoodCard
      {...others}
      title={food.title}
      src={food.image.sizes.lg || food.image.sizes.xl}
      foodType={food.categories[0]?.name}
      isAllergen={mayContainAllergen(food)}
      isFavourite={isFavourite}
      showFavouriteButton={!isOwnFood(food)}
      onFavouritePress={() => toggleFavourite(food, isFavourite)}
      onPress={() => openListed(food)}
    />
  )
})
