import { type ReactElement, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { type TabHeader, useCollapsingHeader } from '@/common/collapsingHeader'
import { foodSearch } from '@/content'
import { useFoodsScroll } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { translate } from '@/i18n'
import { NextPage, RetryStrip } from '@/ui'
import { Grid } from '@/ui/grid/Grid'
import { refreshFoods } from '../actions'
import type { ListedFood } from './customFoods'
import { NoCards } from './NoCards'
import type { ListedFoods } from './useListedFoods'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 8

interface FoodGridProps {
  listed: ListedFoods
  cardWidth: number
  /** Width over height of the pictures, where they aren't those of the current cards. */
  aspectRatio?: number
  renderItem: (food: ListedFood) => ReactElement
  /** The header of the tab, where it gives way to the list. */
  tabHeader?: TabHeader
  /** Stands above the cards, or above what takes their place, and scrolls with them. */
  header?: ReactElement
}

/** The foods that were found, page by page. */
export function FoodGrid({ listed, cardWidth, aspectRatio, renderItem, tabHeader, header }: FoodGridProps) {
  const { list, foods } = listed
  const dispatch = useAppDispatch()
  const newer = list.state === 'known' ? list.newer : undefined
  const isRefreshing = newer === 'loading'
  const onScroll = useCollapsingHeader(tabHeader, useFoodsScroll().scrollY, foods.length > FEW && !isRefreshing)
  const onEndReached = useCallback(() => void dispatch(foodSearch.loadMore()), [dispatch])

  if (list.state !== 'known' || foods.length === 0) {
    return (
      <>
        {header && <View style={styles.header}>{header}</View>}
        <NoCards list={list} cardWidth={cardWidth} aspectRatio={aspectRatio} />
      </>
    )
  }
  return (
    <>
      {newer === 'failed' && <RetryStrip text={translate('search.notSearched')} onRetry={list.retry} />}
      <AllergiesNotKnown />
      <Grid
        items={foods}
        renderItem={renderItem}
        isRefreshing={isRefreshing}
        onRefresh={() => void dispatch(refreshFoods())}
        onEndReached={onEndReached}
        onScroll={onScroll}
        header={header}
        footer={<NextPage page={list.more} onRetry={list.retry} />}
      />
    </>
  )
}

// Where it stands above the cards; their places bring the same room once more.
const styles = StyleSheet.create({ header: { paddingHorizontal: 16, paddingTop: 8, marginBottom: -8 } })
