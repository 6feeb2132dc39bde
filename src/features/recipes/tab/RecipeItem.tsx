import { memo } from 'react'
import type { RecipeCard } from '@/model/records'
import { AeroMealCard, type ReactionMark } from '@/ui'

interface RecipeItemProps {
  recipe: RecipeCard
  /** "sm" in rows that are swiped. */
  size?: 'full-width' | 'sm'
  isTried: boolean
  isFavourite: boolean
  reaction: ReactionMark | undefined
  toggleFavourite?: (recipe: RecipeCard, isFavourite: boolean) => void
  /** Takes the recipe out of what it stands in. */
  onRemove?: (recipe: RecipeCard) => void
  onPress: (recipe: RecipeCard) => void
}

/** A recipe in any list of the meals tab. */
export const RecipeItem = memo(function RecipeItem(props: RecipeItemProps) {
  const { recipe, size = 'full-width', isFavourite, toggleFavourite, onRemove, onPress, ...marks } = props
  return (
    <AeroMealCard
      {...marks}
      size={size}
      src={recipe.image.sizes.lg}
      title={recipe.title}
      isFavourite={isFavourite}
      showFavouriteButton={Boolean(toggleFavourite)}
      onFavouritePress={() => toggleFavourite?.(recipe, isFavourite)}
      closeButton={Boolean(onRemove)}
      closeButtonOnPress={() => onRemove?.(recipe)}
      onPress={() => onPress(recipe)}
    />
  )
})
