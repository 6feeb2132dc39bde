/*
 * Lays recipe tiles in a row that snaps from one to the next. The snap interval and the wrapper of
 * each tile use the same sum of width and gap; if they differed, the row would drift off the
 * tiles.
 */
import { View } from 'react-native'
import { RecipeTile } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import type { RelatedRecipe } from '@/model/records'
import { getScreenWidth } from '@/platform'
import { SnapRow } from '@/ui'

const GAP = 16
/** How much of the screen a tile leaves to the next one. */
const rest = { small: 230, medium: 140 }

interface RecipesIdeasListProps {
  recipes: readonly RelatedRecipe[]
  tileSize?: keyof typeof rest
  onPress?: (recipe: RelatedRecipe) => void
}

/**
 * The default for onPress: it opens the recipe within the recipes routes.
 */
const openRecipe = (recipe: RelatedRecipe) => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: recipe })

/** Meals in a row that is swiped tile by tile. */
export function RecipesIdeasList({ recipes, tileSize = 'medium', onPress = openRecipe }: RecipesIdeasListProps) {
  // On a screen 390 wide a medium tile gets 390 - 140 = 250 and a step of 266, a small one 160 and
  // a step of 176.
  const width = getScreenWidth() - rest[tileSize]
  return (
    <SnapRow interval={width + GAP} paddingLeft={GAP} paddingRight={0}>
      {recipes.map((recipe) => (
        <View key={recipe.id} style={{ width: width + GAP }}>
          <RecipeTile
            id={recipe.id}
            title={recipe.title}
            image={recipe.image}
            tileWidth={width}
            sizeActionButtons={tileSize}
            showAttributes={false}
            twItemTitleStyle="text-sm"
            onPress={() => onPress(recipe)}
          />
        </View>
      ))}
    </SnapRow>
  )
}
