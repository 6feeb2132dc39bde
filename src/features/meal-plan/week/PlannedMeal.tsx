import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { type MealPlanRecipe, stagesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { getImageUrl } from '@/model/records'
import { AeroMealCard, type ReactionMark } from '@/ui'

/** The page of a meal that belongs to a skill offers to mark it done there. */
function openMeal({ sys: { id }, title, featureImage }: MealPlanRecipe, planSkillId: string) {
  const state = store.getState()
  const { data } = stagesApi.endpoints.getCurrentSkills.select({ babyId: selectActiveBabyId(state) })(state)
  const skill = data?.activeSkills.find(({ recipes }) => recipes.some(({ sys }) => sys.id === id))
  const picture = getImageUrl(featureImage)
  navigate(Routes.recipes, {
    screen: Routes.recipeDetails,
    params: {
      id,
      title,
      skillId: skill?.skillId ?? planSkillId,
      isOrvanta: Boolean(skill),
      orvantaV3: Boolean(skill),
      image: { sizes: { lg: picture, xl: picture } },
    },
  })
}

interface PlannedMealProps {
  meal: MealPlanRecipe
  date: string
  skillId?: string
  isTried: boolean
  reaction: ReactionMark | undefined
  isChanging: boolean
  /** Whether it is to be shopped for, while the parent chooses that. */
  isChosen?: boolean
  onToggle: (meal: MealPlanRecipe) => void
  onRemove: (entry: { recipeId: string; date: string }) => void
}

/** A meal on its day. What the baby reacts to can only be taken off the plan. */
export const PlannedMeal = memo(function PlannedMeal(props: PlannedMealProps) {
  const { meal, date, skillId = '', isTried, reaction, isChanging, isChosen, onToggle, onRemove } = props
  const { id } = meal.sys
  const isAllergic = reaction === 'babyAllergic'
  const isChoosing = isChosen !== undefined
  const press = isAllergic ? undefined : () => (isChoosing ? onToggle(meal) : openMeal(meal, skillId))
  return (
    <AeroMealCard
      size="sm"
      src={getImageUrl(meal.featureImage)}
      title={meal.title}
      isTried={isTried}
      reaction={reaction}
      selectionMode={isChoosing}
      isSelected={isChosen}
      selectionButtonOnPress={press}
      closeButton={!isChoosing}
      closeButtonLoading={isChanging}
      closeButtonOnPress={() => onRemove({ recipeId: id, date })}
      onPress={press}
      style={isAllergic && styles.allergic}
    />
  )
})

const styles = StyleSheet.create({ allergic: { opacity: 0.5 } })
