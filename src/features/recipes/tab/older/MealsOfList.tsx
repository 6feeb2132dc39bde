import { useCallback, useMemo } from 'react'
import { RecipeTile } from '@/common/recipes'
import { navigate, Routes } from '@/core/navigation'
import type { RecipeList } from '@/core/rest'
import type { RecipeCard } from '@/model/records'
import { BackRow, EmptyState } from '@/ui'
import type { ShownList } from '../../lists/CustomRecipesList'
import { useRecipe } from '../../page/useRecipe'
import { InsteadOfList } from '../InsteadOfList'
import { openRecipe } from '../openRecipe'
import { MealTiles } from './MealTiles'

interface MealsOfListProps {
  list: ShownList
  refresh: { isRefreshing: boolean; onRefresh: () => void }
  onBack: () => void
}

/** One of the parent's lists with its meals, which can be taken out. */
export function MealsOfList({ list, refresh, onBack }: MealsOfListProps) {
  const { recipeIds, recipes } = list
  const meals = useMemo(
    () => recipeIds.map((id) => ({ id, card: recipes.find((recipe) => recipe.id === id) })),
    [recipeIds, recipes],
  )
  const renderTile = useCallback(
    ({ id, card }: (typeof meals)[number]) =>
      card ? <KnownMeal card={card} list={list} /> : <OtherMeal id={id} list={list} />,
    [list],
  )
  return (
    <>
      <BackRow name={list.listTitle} onPress={onBack} />
      {meals.length === 0 ? (
        <InsteadOfList>
          <EmptyState
            titleTx="common.noRecipeItem"
            subTitleTx="common.changeThat"
            ctaTx="common.reload"
            onCtaPress={refresh.onRefresh}
            isCtaBusy={refresh.isRefreshing}
          />
        </InsteadOfList>
      ) : (
        <MealTiles meals={meals} renderTile={renderTile} refresh={refresh} />
      )}
    </>
  )
}

const inList = (list: RecipeList) => ({ item: list, hideFavourite: true, hideListed: true, hideDelete: false })

const KnownMeal = ({ card, list }: { card: RecipeCard; list: RecipeList }) => (
  <RecipeTile {...card} {...inList(list)} allergens={card.allergens} onPress={() => openRecipe(card)} />
)

/** A meal that the catalogue no longer holds. Even without a name it can be taken out. */
function OtherMeal({ id, list }: { id: string; list: RecipeList }) {
  const recipe = useRecipe({ id })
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
