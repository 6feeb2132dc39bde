/*
 * Shows the active baby's favourite foods as a grid of cards, each of which can be removed with an
 * offer to undo. The query's answer is used twice: through known for what to show, and directly
 * for the refetch behind pull to refresh. Scrolling is reported to the header above the tabs. The
 * grid gets a new card renderer only when the width, the reaction marks or the removal change.
 */
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, useReactionMarks } from '@/common/babies'
import { tellIfRefused } from '@/common/tellIfRefused'
import { tellOfHeart } from '@/common/tellOfHeart'
import { known, useCreateFavouriteMutation, useDeleteFavouriteMutation, useGetFavouritesFoodsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { KnownFood } from '@/model/foods'
import { AeroFoodCard, Loading, LoadingFailed, useBusy } from '@/ui'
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
  const { markOfFood } = useReactionMarks()
  const remove = useRemoval(babyId)
  const [isRefreshing, refresh] = useBusy(answer.refetch)
  // Empty while loading and after a failure too, so that the hooks below have a length to work
  // with before the early returns.
  const foods = favourites.state === 'known' ? favourites.data.foods : []
  // The comparison is strict: eight cards still count as short, the ninth makes the list long.
  const onScroll = useTrackerHeader(foods.length > FEW)
  // Half of the frame after 48 is set aside for the space around the cards: a frame of 390 gives
  // (390 - 48) / 2 = 171.
  const width = (useFrameWidth() - 48) / 2
  useLanguage()

  // A known food may lack a title, so an empty string takes its place both on the card and in what
  // openFood receives.
  const renderCard = useCallback(
    (food: KnownFood) => (
      <AeroFoodCard
        src={food.image?.sizes?.lg || food.image?.sizes?.xl}
        width={width}
        title={food.title ?? ''}
        foodType={food.categories?.[0]?.name}
        reaction={markOfFood(food)}
        onPress={() => openFood({ ...food, title: food.title ?? '' })}
        onDeletePress={() => remove(food)}
      />
    ),
    [width, markOfFood, remove],
  )

  // The early returns stand below all hooks, because React needs the same hooks in the same order
  // on each render.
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
          header={<View style={styles.top} />}
          footer={<View style={styles.end} />}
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
      // Serves both directions, as adding and deleting take the same arguments. Either outcome
      // passes through tellIfRefused, whose answer is handed back.
      const write = async (change: typeof createFavourite | typeof deleteFavourite) =>
        tellIfRefused(!(await change({ babyId, food })).error, `heart ${food.id}`)
      // Ends here when the deletion was refused, so that no undo is offered for a removal that did
      // not happen.
      if (!(await write(deleteFavourite))) return
      const text = (key: 'toast' | 'toastUndo') => translate(`tastara.recipesTab.favoritesTab.${key}`)
      // Undo adds the very food that the closure still holds. It goes through write as well, so a
      // refusal of the undo is also told; void marks that nobody waits for it.
      tellOfHeart(food.id, text('toast'), { text: text('toastUndo'), onPress: () => void write(createFavourite) })
    },
    [babyId, createFavourite, deleteFavourite],
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { height: 10 },
  // The last names scroll free of the plus sign.
  end: { height: 80 },
  loading: { paddingTop: 64 },
})
