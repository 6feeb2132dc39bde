/*
 * Draws recipe cards as wide tiles whose allergens come from a lookup over the same meals, with a
 * notice above them that is fed by the contents of that lookup.
 */
import { type ComponentProps, useCallback } from 'react'
import { MealsNotKnown, RecipeTile, useMealContents } from '@/common/recipes'
import type { RecipeCard } from '@/model/records'
import { openRecipe } from '../openRecipe'
import { MealTiles } from './MealTiles'

/** `MealTiles` of meals that all have a card. */
export function CardTiles(props: Omit<ComponentProps<typeof MealTiles<RecipeCard>>, 'renderTile'>) {
  const { fill, contents } = useMealContents(props.meals)
  // Changes only with `fill`, so a new `fill` is what brings the tiles other allergens.
  const renderTile = useCallback(
    (recipe: RecipeCard) => (
      <RecipeTile {...recipe} allergens={fill(recipe).allergens} onPress={() => openRecipe(recipe)} />
    ),
    [fill],
  )
  return (
    <>
      <MealsNotKnown contents={contents} />
      <MealTiles {...props} renderTile={renderTile} />
    </>
  )
}
