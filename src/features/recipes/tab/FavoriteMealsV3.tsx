/*
 * Shows the active baby's favourites by matching a set of favourite ids against the whole
 * catalogue. Both answers arrive on their own, and the body picks list, empty note, failure or
 * spinner from how far the two have come. Focus and pulling down ask for the favourites again, but
 * not for the catalogue. A toast from offerUndo can create a favourite anew.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { useRecipeFavourites } from '@/common/recipes'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { useRecipesScroll } from '@/core/navigation'
import {
  known,
  useCreateRecipeFavouriteMutation,
  useGetAllRecipesQuery,
  useGetRecipeFavouritesQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { aeroTheme, CustomToast, Loading, LoadingFailed, RefreshControl, Text, useBusy } from '@/ui'
import { leaveSearch } from './actions'
import { MealsList } from './MealsList'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { openRecipe } from './openRecipe'
import { useFavouriteHearts } from './useFavouriteHearts'

/** With fewer favourites the list is too short for its header to give way. */
const FEW = 3

/** The baby's favourite meals. */
export function FavoriteMealsV3() {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const favourites = useRecipeFavourites()
  const { refetch } = useGetRecipeFavouritesQuery(babyId)
  const catalogue = known(useGetAllRecipesQuery())
  const [createFavourite] = useCreateRecipeFavouriteMutation()
  useLanguage()

  // Runs again when the active baby changes while the tab is in focus, since babyId is a
  // dependency.
  useFocusEffect(
    useCallback(() => {
      if (babyId) void refetch()
    }, [babyId, refetch]),
  )

  const offerUndo = useCallback(
    ({ id }: RecipeCard) => {
      // The toast and a refusal of the undo share this subject, which holds the recipe id, so that
      // two meals are told apart.
      const about: Subject = `heart ${id}`
      const undo = async () => {
        // The mutation hands its error back in the result, so a refusal is read from there and not
        // caught.
        const { error } = await createFavourite({ babyId, recipeId: id })
        tellIfRefused(!error, about)
      }
      const words = (key: 'toast' | 'toastUndo') => translate(`tastara.recipesTab.favoritesTab.${key}`)
      CustomToast.show({
        message: words('toast'),
        about,
        visibilityTime: 4000,
        action: { text: words('toastUndo'), onPress: undo },
      })
    },
    [babyId, createFavourite],
  )
  const toggleFavourite = useFavouriteHearts('meals-favorites', offerUndo)

  const ids = favourites.state === 'known' ? favourites.data : undefined
  // Three favourites hold the header in place, four let it give way. Loading counts as long. The
  // ids are counted here, not the cards that are drawn.
  const onScroll = useCollapsingHeader(
    useMealsTabV3Context(),
    useRecipesScroll().scrollY,
    favourites.state === 'loading' || (ids?.size ?? 0) > FEW,
  )
  const all = catalogue.state === 'known' ? catalogue.data.recipes : undefined
  // Undefined until both answers are known. The order is that of the catalogue, and an id which
  // the catalogue lacks is left out.
  const recipes = useMemo(() => ids && all?.filter(({ id }) => ids.has(id)), [ids, all])
  // The search is left first; the promise of the refetch is returned so that the busy state can
  // last until it settles.
  const [isRefreshing, refresh] = useBusy(() => {
    dispatch(leaveSearch())
    return refetch()
  })

  // The favourites are looked at first, so when both have failed, retry asks for them before the
  // catalogue.
  const failed = [favourites, catalogue].find(({ state }) => state === 'failed')
  // The order of the cases matters. With no ids the note shows even while the catalogue is loading
  // or has failed, as no recipe could match. With two ids and a failed catalogue, recipes is
  // undefined and the retry shows.
  return (
    <View style={styles.tab}>
      {recipes && recipes.length > 0 ? (
        <MealsList
          recipes={recipes}
          toggleFavourite={toggleFavourite}
          onPress={openRecipe}
          onScroll={onScroll}
          refresh={{ isRefreshing, onRefresh: refresh }}
        />
      ) : ids && (recipes || ids.size === 0) ? (
        <RefreshableNote isRefreshing={isRefreshing} onRefresh={refresh} />
      ) : failed?.state === 'failed' ? (
        <LoadingFailed onRetry={failed.retry} />
      ) : (
        <View style={styles.loading}>
          <Loading size="large" />
        </View>
      )}
    </View>
  )
}

const RefreshableNote = (refresh: { isRefreshing: boolean; onRefresh: () => void }) => (
  <ScrollView
    refreshControl={<RefreshControl refreshing={refresh.isRefreshing} onRefresh={refresh.onRefresh} />}
    contentContainerStyle={styles.empty}
  >
    <Text tx="tastara.recipesTab.favoritesTab.emptyStateText" style={styles.note} />
  </ScrollView>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  tab: { flex: 1 },
  loading: { paddingTop: 48 },
  empty: { paddingTop: 48, paddingHorizontal: 32 },
  note: { ...text.regular.base, fontSize: 17, textAlign: 'center', color: colors.textLighter },
})
