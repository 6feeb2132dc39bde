/*
 * Draws one tried food as a card, with its marks for allergen, reaction and high risk, and picks
 * what a press opens: the list of typed-in foods or the details of the food. memo compares the
 * props, so a caller gains from it only with a stable onDelete.
 */
import { memo } from 'react'
import { useReactionMarks } from '@/common/babies'
import type { TriedFood } from '@/core/rest'
import { selectHighRiskFoodsIds, useAppSelector } from '@/core/store'
import { AeroFoodCard } from '@/ui'
import { openOwnFoods } from './OwnFoodsSheet'
import { hasAllergen, isOwnFoods, openFood, toJudge } from './triedFoods'

interface TriedFoodCardProps {
  babyId: string
  food: TriedFood
  width: number
  wentWell: boolean
  isDeleting: boolean
  onDelete: (food: TriedFood) => void
}

export const TriedFoodCard = memo(function TriedFoodCard(props: TriedFoodCardProps) {
  const { babyId, food, width, wentWell, isDeleting, onDelete } = props
  const reaction = useReactionMarks().markOfFood(toJudge(food))
  // The selector gives a boolean rather than the list, so a changed list redraws the card only if
  // the answer for this food changes.
  const isHighRisk = useAppSelector((state) => selectHighRiskFoodsIds(state).includes(food.sys.id))
  // A reaction outweighs wentWell: a food with both is not marked as tried.
  return (
    <AeroFoodCard
      src={food.featureImage?.image?.url}
      width={width}
      title={food.title}
      foodType={isOwnFoods(food) ? 'Other' : food.foodType?.[0]}
      isTried={wentWell && !reaction}
      isAllergen={hasAllergen(food)}
      reaction={reaction}
      isHighRisk={isHighRisk}
      isDeleting={isDeleting}
      onDeletePress={() => onDelete(food)}
      onPress={() => (isOwnFoods(food) ? openOwnFoods({ babyId, title: food.title }) : openFood(food))}
    />
  )
})
