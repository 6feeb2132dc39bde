import { useAppDispatch, useAppSelector } from '@/core/store'
import { EmptyState, LoadingFailed } from '@/ui'
import { searchAnew } from '../actions'
import { PlaceholderCards } from './PlaceholderCards'
import { SearchEmptyState } from './SearchEmptyState'

/** In the place of the cards: those still to come, or why there are none. */
export function NoCards({ cardWidth }: { cardWidth: number }) {
  const dispatch = useAppDispatch()
  const { isFetching, isSuccess, errors } = useAppSelector(({ search }) => search)
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  if (isFetching) return <PlaceholderCards cardWidth={cardWidth} />
  if (isSuccess) return <SearchEmptyState />
  if (isOffline) return <EmptyState titleTx="explore.offlineTitle" subTitleTx="explore.offlineDescription" />
  if (!errors) return <PlaceholderCards cardWidth={cardWidth} />
  return <LoadingFailed onRetry={() => dispatch(searchAnew())} />
}
