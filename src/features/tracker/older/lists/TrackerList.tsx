/*
 * The common frame of the tracker's lists: rows, a pull to refresh, and a message when there are
 * no rows. The head and the message are put in as rows themselves, so they scroll with the list
 * and a pull works on an empty one too. The caller brings the answer for its state and the rows
 * already built from it.
 */
import { useScrollToTop } from '@react-navigation/native'
import { type ReactElement, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { navigate, Routes } from '@/core/navigation'
import type { Known } from '@/core/rest'
import { type TranslationKey, useLanguage } from '@/i18n'
import { EmptyState, Loading, LoadingFailed, useBusy } from '@/ui'
import { Rows } from '@/ui/grid/Rows'
import type { RowsHandle } from '@/ui/grid/rowsProps'
import { useTrackerHeader } from '../../frame/useTrackerHeader'

/** Drawn again only when it is another object. */
export type ListRow = { id: string; kind: string; element: ReactElement }

interface TrackerListProps {
  answer: Known<unknown>
  rows: readonly ListRow[]
  /** Stands above the rows, and above whatever is said in their place. */
  head?: ReactElement
  /**
   * Used only once the answer is neither loading nor failed; the foods' words stand in when it is
   * left out.
   */
  empty?: { title: TranslationKey; text: TranslationKey }
  /** Asks the service. */
  onRefresh: () => unknown
}

const NO_FOODS = { title: 'common.noFoodItem', text: 'common.changeThatSmiley' } as const

const elementOf = ({ element }: ListRow) => element

/** A list of the tracker, or what there is to say in its place. */
export function TrackerList(props: TrackerListProps) {
  const { answer, rows, head, empty = NO_FOODS, onRefresh } = props
  const list = useRef<RowsHandle>(null)
  // One refresh serves both the pull and the reload button, so both show as the same busy state.
  const [isRefreshing, refresh] = useBusy(onRefresh)
  const onScroll = useTrackerHeader(true)
  useScrollToTop(list)
  useLanguage()

  // Asked for only when there are no rows: rows that are there stay on screen even if the answer
  // is loading or has failed.
  const instead = () => {
    if (answer.state === 'failed') return <LoadingFailed onRetry={answer.retry} />
    if (answer.state === 'loading') {
      return (
        <View style={styles.loading}>
          <Loading />
        </View>
      )
    }
    return (
      <EmptyState
        titleTx={empty.title}
        subTitleTx={empty.text}
        ctaTx="common.exploreFoods"
        onCtaPress={() => navigate(Routes.foods)}
        secondaryCtaTx="common.reload"
        onSecondaryCtaPress={refresh}
      />
    )
  }
  // The head and the message take the ids "head" and "instead", so no row of a caller may use
  // these.
  return (
    <View style={styles.page}>
      <AllergiesNotKnown />
      <Rows
        ref={list}
        rows={[
          ...(head ? [{ id: 'head', kind: 'head', element: head }] : []),
          ...(rows.length > 0 ? rows : [{ id: 'instead', kind: 'instead', element: instead() }]),
        ]}
        renderRow={elementOf}
        onScroll={onScroll}
        refresh={{ isRefreshing, onRefresh: refresh }}
        contentContainerStyle={styles.content}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 8, paddingBottom: 96 },
  loading: { paddingTop: 64 },
})
