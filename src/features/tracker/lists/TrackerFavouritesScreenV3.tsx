import Heart from 'lucide-react-native/icons/heart'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, useAllergyMarks } from '@/common/babies'
import { known, useCreateFavouriteMutation, useDeleteFavouriteMutation, useGetFavouritesFoodsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { KnownFood } from '@/model/foods'
import { AeroFoodCard, aeroTheme, CustomToast, Loading, LoadingFailed } from '@/ui'
import { Grid } from '@/ui/grid/Grid'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { useTrackerHeader } from '../frame/useTrackerHeader'
import { openFood } from '../shown/open'
import { ListEmpty } from './ListEmpty'

/** With fewer cards the list is too short for the header to give way. */
const FEW = 8

/** The baby's favourite foods. */
export function TrackerFavouritesScreenV3() {
  const babyId = useAppSelector(selectActiveBabyId)
  const answer = useGetFavouritesFoodsQuery(babyId)
  const favourites = known(answer)
  const { isAllergicFood } = useAllergyMarks()
  const remove = useRemoval(babyId)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const foods = favourites.state === 'known' ? favourites.data.foods : []
  const onScroll = useTrackerHeader(foods.length > FEW)
  const width = (useFrameWidth() - 48) / 2
  useLanguage()

  const refresh = async () => {
    setIsRefreshing(true)
    await answer.refetch()
    setIsRefreshing(false)
  }
  const renderCard = useCallback(
    (food: KnownFood) => (
      <AeroFoodCard
        src={food.image?.sizes?.lg || food.image?.sizes?.xl}
        width={width}
        title={food.title ?? ''}
        foodType={food.categories?.[0]?.name}
        isBabyAllergic={isAllergicFood(food)}
        onPress={() => openFood({ ...food, title: food.title ?? '' })}
        onDeletePress={() => remove(food)}
      />
    ),
    [width, isAllergicFood, remove],
  )

  if (favourites.state === 'failed') return <LoadingFailed onRetry={favourites.retry} />
  if (favourites.state === 'loading') {
    return (
      <View style={styles.loading}>
        <Loading />
      </View>
    )
  }
  return (
    <View style={styles.page}>
      <AllergiesNotKnown />
      {foods.length > 0 ? (
        <Grid
          items={foods}
          renderItem={renderCard}
          onScroll={onScroll}
          onEndReached={() => {}}
          isRefreshing={isRefreshing}
          onRefresh={refresh}
        />
      ) : (
        <ListEmpty
          texts={['tastara.tracker.favoritesTab.emptyStateText', 'tastara.tracker.favoritesTab.emptyStateDescription']}
        />
      )}
    </View>
  )
}

/** Takes a food out of the favourites, and offers to put it back. */
function useRemoval(babyId: string) {
  const [createFavourite] = useCreateFavouriteMutation()
  const [deleteFavourite] = useDeleteFavouriteMutation()
  return useCallback(
    async (food: KnownFood) => {
      const showRefusal = () => CustomToast.show({ type: 'error', message: translate('library.errorTitle') })
      const { error } = await deleteFavourite({ babyId, food })
      if (error) return showRefusal()
      const undo = async () => {
        if ((await createFavourite({ babyId, food })).error) showRefusal()
      }
      const text = (key: 'toast' | 'toastUndo') => translate(`tastara.recipesTab.favoritesTab.${key}`)
      CustomToast.show({
        message: text('toast'),
        customIcon: heart,
        action: { text: text('toastUndo'), onPress: undo },
      })
    },
    [babyId, createFavourite, deleteFavourite],
  )
}

const heart = <Heart size={24} color={aeroTheme.colors.textDarker} />

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { paddingTop: 64 },
})
