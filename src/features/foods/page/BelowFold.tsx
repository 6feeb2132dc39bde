import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecipesIdeasList } from '@/common/recipes'
import type { RelatedRecipe } from '@/model/records'
import { Text } from '@/ui'

interface BelowFoldProps {
  section: ReactNode
  /** Meals made with the food. */
  meals: readonly RelatedRecipe[]
  onMealPress: (meal: RelatedRecipe) => void
  /** What follows where there are no such meals. */
  withoutMeals: ReactNode
}

/** What follows the buttons of the sections: the chosen one, and what else a parent may like. */
export const BelowFold = ({ section, meals, onMealPress, withoutMeals }: BelowFoldProps) => (
  <View>
    <View style={styles.section}>{section}</View>
    <View style={styles.meals}>
      {meals.length === 0 ? (
        withoutMeals
      ) : (
        <>
          <Text tx="food.mealsIdeas" accessibilityRole="header" variant="title3" weight="bold" style={styles.section} />
          <RecipesIdeasList tileSize="small" recipes={meals} onPress={onMealPress} />
        </>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16 },
  meals: { marginTop: 32, marginBottom: 48, gap: 16 },
})
