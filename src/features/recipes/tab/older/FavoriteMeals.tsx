/*
 * Shows the cards of those recipes whose ids are in the set of favourites. Without a narrowed
 * search the cards come from the whole catalogue, and with one from the search results; in both
 * cases `Favorites` does the picking by id. Until ids and cards are both there, a spinner or a
 * retry button stands in for the list.
 */
import { useMemo } from 'react'
import { useRecipeFavourites } from '@/common/recipes'
import { recipesSearch, useSearchList } from '@/content'
import { dataOf, known, useGetAllRecipesQuery, useGetRecipeFavouritesQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { RecipeCard } from '@/model/records'
import { EmptyState, Loading, LoadingFailed, useBusy } from '@/ui'
import { isFiltered, isNarrowed } from '../actions'
import { FoundMeals } from '../FoundMeals'
import { InsteadOfList } from '../InsteadOfList'
import { CardTiles } from './CardTiles'
import { FavoritesHeader } from './MealsHeader'

/**
 * One shared array, so that `useMemo` in `Favorites` sees the same `recipes` from render to
 * render.
 */
const NONE: readonly RecipeCard[] = []

/** The baby's favourite meals, of which a search leaves those that it has found. */
export function FavoriteMeals() {
  const favourites = useRecipeFavourites()
  const catalogue = useGetAllRecipesQuery()
  // Another parent may have hearted some since.
  const { refetch } = useGetRecipeFavouritesQuery(useAppSelector(selectActiveBabyId), {
    refetchOnMountOrArgChange: true,
  })
  const list = useSearchList(recipesSearch)
  const isSearched = useAppSelector(isNarrowed)
  const [isRefreshing, onRefresh] = useBusy(() => Promise.all([refetch(), catalogue.refetch()]))
  const refresh = { isRefreshing, onRefresh }

  const cards = known(catalogue)
  const ids = dataOf(favourites)
  // Without favourites there is nothing to look up.
  const all = ids?.size === 0 ? NONE : dataOf(cards)?.recipes
  // An empty set or array is truthy and passes: only a value that is not there yet stops here.
  if (!ids || !all) {
    // Favourites stand first, so when both have failed the button retries them and not the
    // catalogue.
    const failed = [favourites, cards].find(({ state }) => state === 'failed')
    return (
      <InsteadOfList>
        {failed?.state === 'failed' ? <LoadingFailed onRetry={failed.retry} /> : <Loading size="large" />}
      </InsteadOfList>
    )
  }
  // With no favourites a search has nothing to leave, so the empty state shows without waiting for
  // results.
  if (!isSearched || ids.size === 0) return <Favorites ids={ids} recipes={all} refresh={refresh} />
  return (
    <FoundMeals list={list} isRefreshing={false}>
      {({ data }) => <Favorites ids={ids} recipes={data.results} refresh={refresh} />}
    </FoundMeals>
  )
}

interface FavoritesProps {
  ids: ReadonlySet<string>
  recipes: readonly RecipeCard[]
  refresh: { isRefreshing: boolean; onRefresh: () => void }
}

function Favorites({ ids, recipes, refresh }: FavoritesProps) {
  // Keeps the order of `recipes`, not that of the ids: ids {a, c} and recipes c, b, a give c, a.
  const shown = useMemo(() => recipes.filter(({ id }) => ids.has(id)), [ids, recipes])
  // With filters set, the header stays above the empty state, as its icon leads to them. A search
  // term alone doesn't bring it up.
  const canBeReset = useAppSelector(isFiltered)
  if (shown.length > 0) {
    return <CardTiles meals={shown} Header={FavoritesHeader} refresh={refresh} />
  }
  return (
    <>
      {canBeReset && <FavoritesHeader />}
      <InsteadOfList>
        <EmptyState
          titleTx="common.noResultes"
          subTitleTx="common.resetFiltersOrAddItems"
          ctaTx="common.reload"
          onCtaPress={refresh.onRefresh}
          isCtaBusy={refresh.isRefreshing}
        />
      </InsteadOfList>
    </>
  )
}
