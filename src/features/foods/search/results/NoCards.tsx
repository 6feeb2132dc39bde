/*
 * Chooses by the state of the list what stands in for the cards. The order of the checks matters:
 * a running request comes first, then a settled answer without foods, and what falls through both
 * has failed.
 */
import type { ComponentProps } from 'react'
import { SearchOffline } from '@/common/SearchOffline'
import { useAppSelector } from '@/core/store'
import { EmptyState, LoadingFailed, PlaceholderCards } from '@/ui'
import { SearchEmptyState } from './SearchEmptyState'
import type { ListedFoods } from './useListedFoods'

/** In the place of the cards: those still to come, or why there are none. */
export function NoCards({ list, ...cards }: { list: ListedFoods['list'] } & ComponentProps<typeof PlaceholderCards>) {
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  if (list.state === 'loading' || (list.state === 'known' && list.newer === 'loading')) {
    return <PlaceholderCards {...cards} />
  }
  if (list.state === 'known' && !list.newer) {
    // Filters of { tried: 'true' } without a term mean that the baby has tried nothing yet. One
    // more key or a term makes it an ordinary search without a result.
    const { tried, ...others } = list.search.filters
    return tried === 'true' && !list.search.term && Object.keys(others).length === 0 ? (
      <EmptyState subTitleTx="tastara.progress.foodsTriedScreen.emptyStateText" />
    ) : (
      <SearchEmptyState />
    )
  }
  // Being offline explains the failure better than the general message, so it is asked first.
  if (isOffline) return <SearchOffline />
  return <LoadingFailed onRetry={list.retry} />
}
