import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RecipeCard } from '@/model/records'
import { SnapRow } from '@/ui'

const CARD = 300
const GAP = 16

interface MealsStripProps {
  recipes: readonly RecipeCard[]
  renderItem: (recipe: RecipeCard) => ReactNode
}

/** Small cards in a row that is swiped card by card. */
export const MealsStrip = ({ recipes, renderItem }: MealsStripProps) => (
  <SnapRow interval={CARD + GAP} paddingLeft={GAP} paddingRight={0}>
    {recipes.map((recipe) => (
      <View key={recipe.id} style={styles.place}>
        {renderItem(recipe)}
      </View>
    ))}
  </SnapRow>
)

const styles = StyleSheet.create({ place: { width: CARD + GAP } })
