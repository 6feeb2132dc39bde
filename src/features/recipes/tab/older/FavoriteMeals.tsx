import { useMemo } from 'react'
import { View } from 'react-native'
import { useRecipeFavourites } from '@/common/recipes'
import { recipesSearch, useSearchList } from '@/content'
import { known, useGetAllRecipesQuery, useGetRecipeFavouritesQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { RecipeCard } from '@/model/records'
import { EmptyState, Loading, LoadingFailed, useBusy } from '@/ui'
import { isFiltered, isNarrowed } from '../actions'
import { FoundMeals } from '../FoundMeals'
import { FavoritesHeader } from './MealsHeader'
import { renderMealTile } from './MealTile'
import { MealTiles } from './MealTiles'

/** The baby's favourite meals, of which a search leaves those that it has found. */
export function FavoriteMeals() {
  const favourites = useRecipeFavourites()
  const catalogue = useGetAllRecipesQuery()
  const { refetch } = useGetRecipeFavouritesQuery(useAppSelector(selectActiveBabyId))
  const list = useSearchList(recipesSearch)
  const isSearched = useAppSelector(isNarrowed)
  const [isRefreshing, onRefresh] = useBusy(() => Promise.all([refetch(), catalogue.refetch()]))
  const refresh = { isRefreshing, onRefresh }

  const all = known(catalogue)
  const failed = [favourites, all].find(({ state }) => state === 'failed')
  if (failed?.state === 'failed') return <LoadingFailed onRetry={failed.retry} />
  if (favourites.state !== 'known' || all.state !== 'known') return <Loading />
  const ids = favourites.data
  if (!isSearched) return <Favorites ids={ids} recipes={all.data.recipes} refresh={refresh} />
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
  const shown = useMemo(() => recipes.filter(({ id }) => ids.has(id)), [ids, recipes])
  const canBeReset = useAppSelector(isFiltered)
  if (shown.length > 0) {
    return <MealTiles meals={shown} renderTile={renderMealTile} Header={FavoritesHeader} refresh={refresh} />
  }
  return (
    <View>
      {canBeReset && <FavoritesHeader />}
      <EmptyState
        titleTx="common.noResultes"
        subTitleTx="common.resetFiltersOrAddItems"
        ctaTx="common.reload"
        onCtaPress={refresh.onRefresh}
        isCtaBusy={refresh.isRefreshing}
      />
    </View>
  )
}
