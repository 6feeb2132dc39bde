/*
 * Loads the lists of ideas and hands each to the caller's renderList as a row. Before there are
 * rows, a placeholder, a failure or an empty state takes their place. Pulling down, retrying and
 * reloading share one refresh, which calls onRefresh before it asks again.
 */
import { useScrollToTop } from '@react-navigation/native'
import { type ReactElement, type ReactNode, useMemo, useRef } from 'react'
import { AllergiesNotKnown } from '@/common/babies'
import { known, type RecipeIdeasList, useGetIdeasListsQuery } from '@/core/rest'
import { EmptyState, LoadingFailed, Rows, type RowsHandle, type ScrollReport, useBusy } from '@/ui'
import { InsteadOfList } from './InsteadOfList'
import { PlaceholderStrips } from './PlaceholderStrips'

interface IdeasListsProps {
  renderList: (list: RecipeIdeasList & { isFirst: boolean }) => ReactElement
  onScroll: (report: ScrollReport) => void
  onRefresh?: () => void
  /** Above the lists. */
  note?: ReactNode
}

/** What to cook tonight, in rows that editors put together. */
export function IdeasLists({ renderList, onScroll, onRefresh, note }: IdeasListsProps) {
  const answer = useGetIdeasListsQuery()
  const ideas = known(answer)
  const list = useRef<RowsHandle>(null)
  useScrollToTop(list)
  // onRefresh therefore also runs from the retry and reload buttons, not just when the list is
  // pulled.
  const [isRefreshing, refresh] = useBusy(() => {
    onRefresh?.()
    return answer.refetch()
  })

  const lists = ideas.state === 'known' ? ideas.data.recipes : undefined
  // Memoized on the lists, so the rows stay the same objects until an answer changes. With three
  // lists, isFirst is true, false, false.
  const rows = useMemo(
    () => lists?.map((row, index) => ({ ...row, kind: 'strip', isFirst: index === 0 })) ?? [],
    [lists],
  )
  if (ideas.state === 'failed') {
    return (
      <InsteadOfList>
        <LoadingFailed onRetry={refresh} />
      </InsteadOfList>
    )
  }
  if (ideas.state === 'loading') return <PlaceholderStrips />
  // An answer without lists is no failure, yet it gets a button that asks again.
  if (rows.length === 0) {
    return (
      <InsteadOfList>
        <EmptyState
          titleTx="common.noRecipeItem"
          subTitleTx="common.changeThat"
          ctaTx="common.reload"
          onCtaPress={refresh}
          isCtaBusy={isRefreshing}
        />
      </InsteadOfList>
    )
  }
  return (
    <>
      <AllergiesNotKnown />
      {note}
      <Rows
        ref={list}
        rows={rows}
        renderRow={renderList}
        onScroll={onScroll}
        refresh={{ isRefreshing, onRefresh: refresh }}
      />
    </>
  )
}
