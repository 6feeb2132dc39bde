/*
 * Lists the food logs that have reactions below their days, under a head with advice and a row of
 * the foods concerned. The history is read into logs, filtered, and flattened into one array in
 * which days and logs alternate as rows, so that a single FlatList can show both. The same logs
 * and the same food lookup feed the cards in the head, grouped there by food instead of by day.
 * Changes to a log are left to editLogged.
 */
import { useMemo } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, useReactionMarks } from '@/common/babies'
import { useFavouriteIds, useToggleFavourite } from '@/common/favourites'
import { englishDay } from '@/common/logging/englishDates'
import { tellIfRefused } from '@/common/tellIfRefused'
import { tellOfHeart } from '@/common/tellOfHeart'
import { openTracker, Routes } from '@/core/navigation'
import { dataOf, known, useGetLogsForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { type FoodLog, readFoodLogs, sortIntoDays, sortIntoFoods } from '@/model/logs'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme, LoadingFailed, RefreshControl, Text, useBusy } from '@/ui'
import { editLogged } from '../editing/editLogged'
import { useTrackerHeader } from '../frame/useTrackerHeader'
import { CardsRow, LoggedFoodCard, SectionHeading, useCardWidth } from '../shown/CardsRow'
import { EntryRow } from '../shown/EntryRow'
import { useFoodsOf } from '../shown/foods'
import { openFood } from '../shown/open'
import { ListEmpty } from './ListEmpty'
import { WhatToDo } from './WhatToDo'

/** With fewer rows the list is too short for the header to give way. */
const FEW = 4

/**
 * Either a day's heading or an entry below it. Rendering and keys tell the two apart by the
 * presence of day, so the log variant must not gain a field of that name.
 */
type Row = { day: string } | { log: FoodLog }

/** Every log with reactions below its day, newest first. */
const rowsOf = (logs: readonly FoodLog[]): Row[] =>
  [...sortIntoDays(logs)]
    .sort(([one], [other]) => other.localeCompare(one))
    .flatMap(([day, ofDay]) => [{ day }, ...ofDay.map((log) => ({ log }))])

/** Every reaction to a food, whatever its day. */
export function TrackerReactionsScreenV3() {
  const answer = useGetLogsForBabyQuery(useAppSelector(selectActiveBabyId))
  const history = known(answer)
  const all = dataOf(history)?.foods
  // The fallback to an empty array sits inside the memo. Outside it, a new array on each render
  // would be a new dependency and undo the memo.
  const logs = useMemo(() => readFoodLogs(all ?? []).filter(({ reactions }) => reactions.length > 0), [all])
  // Two logs on a later day and one on an earlier day give five rows: later day, log, log, earlier
  // day, log. Days are compared as text, so newest first depends on a form that begins with the
  // year.
  const rows = useMemo(() => rowsOf(logs), [logs])
  const foodOf = useFoodsOf(logs)
  const { markOfFood } = useReactionMarks()
  // Counts logs and not rows, so day headings do not help a short list over the limit: it takes
  // five logs.
  const onScroll = useTrackerHeader(logs.length > FEW)
  const [isRefreshing, refresh] = useBusy(answer.refetch)
  useLanguage()

  const renderRow = ({ item }: { item: Row }) => {
    if ('day' in item) return <Text text={englishDay(item.day)} style={styles.day} />
    const { log } = item
    // May be undefined. The row is then given no handlers for opening, editing or deleting, since
    // each of them needs the food.
    const food = foodOf(log)
    return (
      <EntryRow
        subject={{ food }}
        text={getReactionsString(log.reactions)}
        warning={
          food && markOfFood(food) === 'babyAllergic'
            ? translate('tastara.tracker.reactionsTab.markedAsPossibleAllergic')
            : undefined
        }
        {...(food && {
          onPicturePress: () => openFood(food),
          onEdit: () => editLogged.reactions({ log, food }),
          onDelete: () => editLogged.deleteReactions({ log, food }),
        })}
      />
    )
  }

  if (history.state === 'failed') return <LoadingFailed onRetry={history.retry} />
  if (history.state === 'loading') return null
  // Reached only when the history is known, so the empty text does not flash up while the logs are
  // still on their way.
  if (logs.length === 0) return <ListEmpty texts={['tastara.tracker.reactionsTab.emptyStateText']} />
  // scrollEventThrottle is in milliseconds: 16 allows about one report per frame at 60 frames a
  // second, enough for the header to follow the scrolling smoothly.
  return (
    <FlatList
      data={rows}
      keyExtractor={(row) => ('day' in row ? row.day : row.log.id)}
      renderItem={renderRow}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.head}>
          <WhatToDo />
          <AllergiesNotKnown />
          <ReactedFoods logs={logs} foodOf={foodOf} />
          <View style={styles.heading}>
            <SectionHeading tx="tastara.tracker.reactionsTab.reactions" />
          </View>
        </View>
      }
    />
  )
}

/**
 * The lookup is handed down rather than made again, so cards and rows agree on which food belongs
 * to a log.
 */
type ReactedFoodsProps = {
  logs: readonly FoodLog[]
  foodOf: ReturnType<typeof useFoodsOf>
}

/**
 * Shows one card for each food, however often it was logged: the logs are grouped by food and the
 * first of each group stands for the rest. Three logs of one food with reactions give one card.
 */
function ReactedFoods({ logs, foodOf }: ReactedFoodsProps) {
  const width = useCardWidth()
  const favouriteIds = useFavouriteIds()
  const toggle = useToggleFavourite('tracker-reactions')

  const toggleFavourite = async (food: PickedFood) => {
    // Read before the write, because the message further down depends on how things stood before
    // the toggle.
    const isFavourite = favouriteIds.has(food.id)
    // Ends after a refusal, and also after a removal, since only adding is followed by a message
    // with the way to the favourites. The toggle has to stay on the left of ||: with isFavourite
    // first, the condition would be settled without it and a removal would never be sent.
    if (!tellIfRefused(await toggle(food, isFavourite), `heart ${food.id}`) || isFavourite) return
    const text = (key: 'addToFavoritesToast' | 'addToFavoritesToastAction') =>
      translate(`tastara.recipeDetailsScreen.actions.${key}`)
    const action = { text: text('addToFavoritesToastAction'), onPress: () => openTracker(Routes.favourites) }
    tellOfHeart(food.id, text('addToFavoritesToast'), action)
  }

  return (
    <CardsRow tx="tastara.tracker.reactionsTab.foodsTriedWithReactions">
      {Array.from(sortIntoFoods(logs), ([key, [log]]) => {
        // The lookup may find nothing. The heart's state is taken from log.foodId, so it does not
        // depend on the food being found.
        const food = foodOf(log)
        return (
          <LoggedFoodCard
            key={key}
            food={food}
            width={width}
            isFavourite={favouriteIds.has(log.foodId)}
            // What the parent typed in is no food that could be a favourite.
            onFavouritePress={food && !food.isCustom ? () => toggleFavourite(food) : undefined}
            onPress={() => openFood(food)}
          />
        )
      })}
    </CardsRow>
  )
}

const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 96 },
  head: { gap: 20 },
  heading: { paddingHorizontal: 20 },
  day: { ...type.semibold.sm, paddingHorizontal: 20, paddingTop: 12, color: colors.textLighter },
})
