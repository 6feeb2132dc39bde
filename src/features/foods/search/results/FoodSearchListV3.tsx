import { useScrollToTop } from '@react-navigation/native'
import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { memo, useCallback, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFoodsScroll } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { EmptyState, Loading, RefreshControl, useScrollDirection } from '@/ui'
import { isMarkedAllergic } from '../../allergens'
import { loadMore, searchAnew } from '../actions'
import { useFoodsTabContext } from '../FoodsTabContext'
import { useFrameWidth } from '../useFrameWidth'
import type { ListedFood } from './customFoods'
import { FoodCell } from './FoodCell'
import { PlaceholderCards } from './PlaceholderCards'
import { SearchEmptyState } from './SearchEmptyState'
import { useListedFoods } from './useListedFoods'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 8

export const FoodSearchListV3 = memo(function FoodSearchListV3() {
  const dispatch = useAppDispatch()
  const list = useRef<FlashListRef<ListedFood>>(null)
  useScrollToTop(list)
  const { foods, triedIds, babyAllergens } = useListedFoods()
  const isFetching = useAppSelector(({ search }) => search.isFetching)
  const isRefreshing = useAppSelector(({ search }) => search.isRefreshing)
  const hasFailed = useAppSelector(({ search }) => search.errors !== null)
  const isSuccess = useAppSelector(({ search }) => search.isSuccess)
  const width = (useFrameWidth() - 48) / 2

  const { setFiltersVisibility } = useFoodsTabContext()
  const { scrollY } = useFoodsScroll()
  const canCollapse = foods.length > FEW && !isRefreshing
  const followDirection = useScrollDirection(
    () => setFiltersVisibility(false),
    () => setFiltersVisibility(true),
    canCollapse,
    () => scrollY?.set(0),
  )

  const renderItem = useCallback(
    ({ item }: { item: ListedFood }) => (
      <View style={styles.cell}>
        <FoodCell
          food={item}
          width={width}
          isTried={triedIds.has(item.id)}
          isBabyAllergic={isMarkedAllergic(item, babyAllergens)}
        />
      </View>
    ),
    [width, triedIds, babyAllergens],
  )

  if (foods.length === 0) {
    if (!isFetching && isSuccess) return <SearchEmptyState />
    if (!isFetching && hasFailed) {
      return (
        <EmptyState
          titleTx="library.errorTitle"
          subTitleTx="library.errorMessage"
          ctaTx="common.reload"
          onCtaPress={() => dispatch(searchAnew())}
        />
      )
    }
    return <PlaceholderCards cardWidth={width} />
  }
  return (
    <FlashList
      ref={list}
      data={foods}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => dispatch(searchAnew())} />}
      onEndReached={() => dispatch(loadMore())}
      onEndReachedThreshold={0.6}
      scrollEventThrottle={16}
      onScroll={(event) => {
        if (canCollapse) scrollY?.set(event.nativeEvent.contentOffset.y)
        followDirection(event)
      }}
      ListFooterComponent={isFetching && !isRefreshing ? <Loading size="large" /> : null}
    />
  )
})

const styles = StyleSheet.create({
  content: { paddingHorizontal: 8, paddingTop: 8 },
  cell: { paddingHorizontal: 8, paddingBottom: 16 },
})
