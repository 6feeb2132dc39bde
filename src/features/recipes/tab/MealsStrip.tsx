/*
 * Lays cards side by side and snaps from one to the next, mounting them in steps instead of all at
 * once.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RecipeCard } from '@/model/records'
import { SnapRow, useDrawnSoFar } from '@/ui'

const CARD = 300
const GAP = 16

interface MealsStripProps {
  recipes: readonly RecipeCard[]
  renderItem: (recipe: RecipeCard) => ReactNode
}

/** Small cards in a row that is swiped card by card. */
export function MealsStrip({ recipes, renderItem }: MealsStripProps) {
  const drawn = useDrawnSoFar(recipes.length, 3, 3)
  return (
    <SnapRow interval={CARD + GAP} paddingLeft={GAP} paddingRight={0}>
      {recipes.slice(0, drawn).map((recipe) => (
        <View key={recipe.id} style={styles.place}>
          {renderItem(recipe)}
        </View>
      ))}
    </SnapRow>
  )
}

/**
 * The gap belongs to the place: 300 + 16 = 316, the same as the snap interval, so the third card
 * starts 632 after the first.
 */
const styles = StyleSheet.create({ place: { width: CARD + GAP } })
