import { memo } from 'react'
import type { SkillFoodOption } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { isAllergenFood } from '@/model/path'
import { AeroFoodCard, type ReactionMark } from '@/ui'
import { cardPicture } from './foodOptions'

interface FoodChoiceProps {
  food: SkillFoodOption
  width: number
  isTried?: boolean
  reaction?: ReactionMark
  isHighRisk?: boolean
  /** False: pressing it only tells why it can't be chosen. */
  canBeChosen?: boolean
  onPress: (food: SkillFoodOption) => void
}

/** A food on offer. It follows the choice by itself, so that a tap draws one card and not the list. */
export const FoodChoice = memo(function FoodChoice(props: FoodChoiceProps) {
  const { food, width, isTried, reaction, isHighRisk, canBeChosen = true, onPress } = props
  const isChosen = useAppSelector(({ stages: { selectedFoods, selectedAllergenFoods } }) =>
    (food.serieId ? selectedAllergenFoods : selectedFoods).some(({ sys }) => sys.id === food.sys.id),
  )
  return (
    <AeroFoodCard
      src={cardPicture(food)}
      width={width}
      title={food.title}
      foodType={food.foodTypeCollection.items[0]?.name}
      isTried={isTried}
      isAllergen={Boolean(food.serieId) || isAllergenFood(food)}
      reaction={reaction}
      isHighRisk={isHighRisk}
      selectionMode={canBeChosen || isChosen}
      isSelected={isChosen}
      onPress={() => onPress(food)}
      style={!canBeChosen && !isChosen && { opacity: 0.6 }}
    />
  )
})
