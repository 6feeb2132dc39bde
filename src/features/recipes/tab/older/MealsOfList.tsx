/*
 * Matches the ids of one list with the recipe catalogue and shows a tile for each id, below a row
 * that leads back. An id with a card is drawn from that card; one without goes to `OtherMeal`,
 * which looks the recipe up by itself. The row that leads back stays in place while loading, after
 * a failure and when the list is empty.
 */
import { useCallback, useMemo } from 'react'
import { RecipeTile } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import { dataOf, type Known, type RecipeList } from '@/core/rest'
import type { RecipeCard } from '@/model/records'
import { BackRow, EmptyState, Loading, LoadingFailed, useBusy } from '@/ui'
import { useRecipe } from '../../page/useRecipe'
import { InsteadOfList } from '../InsteadOfList'
import { openRecipe } from '../openRecipe'
import { MealTiles } from './MealTiles'

interface MealsOfListProps {
  list: RecipeList
  catalogue: Known<{ recipes: RecipeCard[] }>
  refetch: () => PromiseLike<unknown>
  onBack: () => void
}

/** One of the parent's lists with its meals, which can be taken out. */
export function MealsOfList({ list, catalogue, refetch, onBack }: MealsOfListProps) {
  const { recipeIds } = list
  const cards = dataOf(catalogue)?.recipes
  // Ids without a card are kept, so there are as many meals as ids. With ids a, b and a catalogue
  // that holds only a, the second entry is b with an undefined `card`.
  const meals = useMemo(
    () => recipeIds.map((id) => ({ id, card: cards?.find((recipe) => recipe.id === id) })),
    [recipeIds, cards],
  )
  const [isRefreshing, onRefresh] = useBusy(refetch)
  // Tiles are drawn only once the catalogue is known. An undefined `card` thus means that the
  // catalogue lacks the recipe, not that it is still loading, and `OtherMeal` isn't mounted for
  // meals that are about to arrive.
  const renderTile = useCallback(
    ({ id, card }: (typeof meals)[number]) =>
      card ? <KnownMeal card={card} list={list} /> : <OtherMeal id={id} list={list} />,
    [list],
  )
  // Whether the list is empty is asked before the state of the catalogue, so an empty list says so
  // even while the catalogue loads or has failed.
  return (
    <>
      <BackRow isSmall name={list.listTitle} onPress={onBack} />
      {meals.length > 0 && catalogue.state === 'known' ? (
        <MealTiles meals={meals} renderTile={renderTile} refresh={{ isRefreshing, onRefresh }} />
      ) : (
        <InsteadOfList>
          {meals.length === 0 ? (
            <EmptyState
              titleTx="common.noRecipeItem"
              subTitleTx="common.changeThat"
              ctaTx="common.reload"
              onCtaPress={onRefresh}
              isCtaBusy={isRefreshing}
            />
          ) : catalogue.state === 'failed' ? (
            <LoadingFailed onRetry={catalogue.retry} />
          ) : (
            <Loading size="large" />
          )}
        </InsteadOfList>
      )}
    </>
  )
}

/**
 * Shared by both kinds of tile, so that a meal offers the same actions with or without a card.
 */
const inList = (list: RecipeList) => ({ item: list, hideFavourite: true, hideListed: true, hideDelete: false })

const KnownMeal = ({ card, list }: { card: RecipeCard; list: RecipeList }) => (
  <RecipeTile {...card} {...inList(list)} allergens={card.allergens} onPress={() => openRecipe(card)} />
)

/** A meal that the catalogue no longer holds. Even without a name it can be taken out. */
function OtherMeal({ id, list }: { id: string; list: RecipeList }) {
  // Runs for this one id, and only for tiles that have no card.
  const recipe = useRecipe({ id })
  // Without content all three are undefined. A null is turned into undefined below, before it
  // reaches the tile.
  const { age, skillLevel, cookTime } = recipe.content ?? {}
  return (
    <RecipeTile
      {...inList(list)}
      id={id}
      title={recipe.shownTitle}
      image={{ sizes: recipe.picture }}
      age={age ?? undefined}
      skillLevel={skillLevel ?? undefined}
      cookTime={cookTime ?? undefined}
      allergens={recipe.allergens}
      onPress={() => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { id } })}
    />
  )
}
