import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { RecipeDetailsParams } from '@/core/navigation'
import { aeroTheme, Standing } from '@/ui'
import type { Recipe } from '../useRecipe'
import { MarkAsDoneButton } from './MarkAsDoneButton'
import { MarkAsDoneButtonV3, type MarkAsDoneButtonV3Props } from './MarkAsDoneButtonV3'

export function ActionBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return <Standing style={[styles.bar, { paddingBottom: 16 + bottom }]}>{children}</Standing>
}

interface BottomBarProps {
  params: RecipeDetailsParams
  recipe: Recipe
  /** What the button of a skill's meal has of its own. */
  ofSkill: Pick<MarkAsDoneButtonV3Props, 'recipeTitle' | 'label' | 'showsMessage'>
  /** Logs a meal of no path. */
  children: ReactNode
}

/** Marks the meal where it belongs to a path; any other is logged with the foods that were eaten. */
export function BottomBar({ params, recipe, ofSkill, children }: BottomBarProps) {
  const { isOrvanta, orvantaV3, skillId, isFromCompletedSkill } = params
  const foodsLength = recipe.content?.foodsInRecipeCollection.length
  if (isOrvanta && orvantaV3 && skillId) {
    const meal = { recipeId: recipe.id, skillId, isFromCompletedSkill, foodsLength: foodsLength || 1 }
    return (
      <ActionBar>
        <MarkAsDoneButtonV3 {...meal} {...ofSkill} />
      </ActionBar>
    )
  }
  if (recipe.isOlderPath) {
    return (
      <ActionBar>
        <MarkAsDoneButton recipeId={recipe.id} />
      </ActionBar>
    )
  }
  return foodsLength ? children : null
}

const { colors } = aeroTheme

const styles = StyleSheet.create({
  bar: {
    padding: 16,
    borderTopWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
  },
})
