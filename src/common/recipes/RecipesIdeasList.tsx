import type { ReactElement } from 'react'
import { navigate, Routes } from '@/core/navigation'
import type { RecipeCard, RelatedRecipe } from '@/model/records'
import { useFrameWidth } from '@/ui'
import { MealsNotKnown } from './MealsNotKnown'
import { MealsStrip } from './MealsStrip'
import { RecipeTile } from './RecipeTile'
import { useMealContents } from './useMealContents'

/** How much of the screen a tile leaves to the next one. */
const rest = { small: 230, medium: 140 }

type Meal = RelatedRecipe & Partial<Pick<RecipeCard, 'age' | 'skillLevel' | 'cookTime' | 'allergens'>>

interface RecipesIdeasListProps<Recipe> {
  recipes: readonly Recipe[]
  tileSize?: keyof typeof rest
  onPress?: (recipe: Recipe) => void
  /** Puts something around the first tile. */
  wrapFirst?: (tile: ReactElement) => ReactElement
}

const openRecipe = (recipe: Meal) => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: recipe })

/** Meals in a row that is swiped tile by tile. */
export function RecipesIdeasList<Recipe extends Meal>(props: RecipesIdeasListProps<Recipe>) {
  const { recipes, tileSize = 'medium', onPress = openRecipe, wrapFirst } = props
  const width = useFrameWidth() - rest[tileSize]
  // A food's page names its meals without what they contain.
  const { fill, contents } = useMealContents(recipes)
  return (
    <>
      <MealsNotKnown contents={contents} />
      <MealsStrip
        recipes={recipes}
        cardWidth={width}
        renderItem={(recipe, index) => {
          const tile = (
            <RecipeTile
              {...recipe}
              allergens={fill(recipe).allergens}
              tileWidth={width}
              sizeActionButtons={tileSize}
              twItemTitleStyle={tileSize === 'small' ? 'text-sm' : undefined}
              onPress={() => onPress(recipe)}
            />
          )
          return index === 0 && wrapFirst ? wrapFirst(tile) : tile
        }}
      />
    </>
  )
}
