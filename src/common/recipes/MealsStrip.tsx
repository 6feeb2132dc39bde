/*
 * Lays cards out in a snapping row and draws only as many of them as `useDrawnSoFar` gives at the
 * time.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { SnapRow, useDrawnSoFar } from '@/ui'

const GAP = 16

interface MealsStripProps<Meal> {
  recipes: readonly Meal[]
  cardWidth?: number
  renderItem: (recipe: Meal, index: number) => ReactNode
}

/** Small cards in a row that is swiped card by card. */
export function MealsStrip<Meal extends { id: string }>(props: MealsStripProps<Meal>) {
  const { recipes, cardWidth = 300, renderItem } = props
  const drawn = useDrawnSoFar(recipes.length, 3, 3)
  // Snap interval and cell width have to stay equal, 300 + 16 = 316 by default, or the row stops
  // beside its cards.
  return (
    <SnapRow interval={cardWidth + GAP} paddingLeft={GAP} paddingRight={0}>
      {recipes.slice(0, drawn).map((recipe, index) => (
        <View key={recipe.id} style={{ width: cardWidth + GAP }}>
          {renderItem(recipe, index)}
        </View>
      ))}
    </SnapRow>
  )
}
