import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ForYouGuidesV3 } from '@/common/library'
import { RecipesIdeasList } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useLanguage } from '@/i18n'
import type { FoodDetails } from '@/model/records'
import { Text } from '@/ui'
import { FoodDetailsScreenSectionContentV3 } from '../sections/FoodDetailsScreenSectionContentV3'

type Recipe = FoodDetails['relatedRecipesCollection'][number]

function openRecipe(recipe: Recipe) {
  trackPostHog(POSTHOG_EVENTS.foodMealIdeasClicked, { recipeName: recipe.title })
  navigate(Routes.food, { screen: Routes.foodRecipeDetails, params: recipe })
}

type FoodDetailsBelowFoldV3Props = { food: FoodDetails; scrollTo: (target: View | null) => void }

/** What follows the buttons of the sections: the chosen one, and meals made with the food. */
export const FoodDetailsBelowFoldV3 = memo(function FoodDetailsBelowFoldV3(props: FoodDetailsBelowFoldV3Props) {
  const { food, scrollTo } = props
  useLanguage()
  return (
    <View>
      <View style={styles.section}>
        <FoodDetailsScreenSectionContentV3 food={food} scrollTo={scrollTo} />
      </View>
      {food.relatedRecipesCollection.length === 0 ? (
        <View style={styles.meals}>
          <ForYouGuidesV3 title="Recommended for you" showViewAllButton={false} displayMode="carousel" maxItems={10} />
        </View>
      ) : (
        <View style={styles.meals}>
          <Text tx="food.mealsIdeas" accessibilityRole="header" variant="title3" weight="bold" style={styles.section} />
          <RecipesIdeasList tileSize="small" recipes={food.relatedRecipesCollection} onPress={openRecipe} />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16 },
  meals: { marginTop: 32, marginBottom: 48, gap: 16 },
})
