/*
 * Puts a header row in front of the meals and draws them all in one `Rows`, so that the header
 * scrolls away with the tiles. The caller decides through `renderTile` what a meal looks like,
 * while the spacing and the notice on allergies are added here.
 */
import { useScrollToTop } from '@react-navigation/native'
import { type ComponentType, type ReactElement, useCallback, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { useSharedHeader } from '@/common/collapsingHeader'
import { useRecipesScroll } from '@/core/navigation'
import { Rows, type RowsHandle } from '@/ui'

interface MealTilesProps<Meal> {
  meals: readonly Meal[]
  renderTile: (meal: Meal) => ReactElement
  /** Scrolls along. */
  Header?: ComponentType
  refresh: { isRefreshing: boolean; onRefresh: () => void }
}

/** Meals as wide tiles, one below the other. */
export function MealTiles<Meal extends { id: string }>({ meals, renderTile, Header, refresh }: MealTilesProps<Meal>) {
  const list = useRef<RowsHandle>(null)
  useScrollToTop(list)
  const onScroll = useSharedHeader(useRecipesScroll().scrollY)
  // The header row is there even without meals: two meals give three rows. Its undefined `meal` is
  // how `renderRow` tells it apart.
  const rows = useMemo(
    () => [
      { id: 'header', kind: 'header', meal: undefined },
      ...meals.map((meal) => ({ id: meal.id, kind: 'meal', meal })),
    ],
    [meals],
  )
  // Without a `Header` the first row is a gap of 8.
  const renderRow = useCallback(
    ({ meal }: (typeof rows)[number]) =>
      meal ? <View style={styles.tile}>{renderTile(meal)}</View> : Header ? <Header /> : <View style={styles.top} />,
    [renderTile, Header],
  )
  return (
    <>
      <AllergiesNotKnown />
      <Rows ref={list} rows={rows} renderRow={renderRow} onScroll={onScroll} refresh={refresh} />
    </>
  )
}

const styles = StyleSheet.create({
  top: { height: 8 },
  tile: { paddingHorizontal: 16, paddingBottom: 24 },
})
