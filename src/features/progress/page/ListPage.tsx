/*
 * Carries a list page from its record to its sections: it shows placeholders, a retry or the list,
 * depending on the state of the record. The search text lives in `ListPage`, so it outlasts a
 * reload, and goes down to `List`, which groups the answer into stages and filters them by title.
 * `StageSections` then draws what is left.
 */
import { type ReactNode, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Known } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { isFoundBy } from '@/model/texts'
import { aeroTheme, LoadingFailed, Text } from '@/ui'
import { GAP, useCardWidth } from './Cards'
import { Placeholders } from './Placeholders'
import { ProgressPage } from './ProgressPage'
import { ProgressScreensSearchInput } from './ProgressScreensSearchInput'
import { type Stage, StageSections } from './StageSections'

interface ListPageProps<Answer, Item> {
  title: TranslationKey
  /** Shows when the record holds nothing; a search that finds nothing leaves the page empty. */
  emptyText: TranslationKey
  record: Known<Answer>
  /**
   * Pass a function with a stable identity: `List` regroups the whole answer whenever it changes.
   */
  stagesOf: (answer: Answer) => Stage<Item>[]
  /**
   * `isFound` tells that a search is on, so the caller may choose another card for results.
   */
  renderItem: (item: Item, isFound: boolean) => ReactNode
  isOneColumn?: boolean
  /** Stands between the search and the list. */
  children?: ReactNode
}

/** A list of what the baby has had, with a search in its titles. */
export function ListPage<Answer, Item extends { title: string }>(props: ListPageProps<Answer, Item>) {
  const { title, record, isOneColumn, children } = props
  const [search, setSearch] = useState('')
  const width = useCardWidth()
  useLanguage()
  return (
    <ProgressPage title={translate(title)}>
      <ProgressScreensSearchInput value={search} onTextChange={setSearch} />
      {children}
      {record.state === 'loading' && (
        <Placeholders count={isOneColumn ? 2 : 4} width={isOneColumn ? 2 * width + GAP : width} height={164} />
      )}
      {record.state === 'failed' && <LoadingFailed onRetry={record.retry} />}
      {record.state === 'known' && <List {...props} answer={record.data} search={search} />}
    </ProgressPage>
  )
}

type ListProps<Answer, Item> = Omit<ListPageProps<Answer, Item>, 'title' | 'record' | 'children'> & {
  answer: Answer
  search: string
}

/**
 * A component of its own so that its hooks run only once there is an answer.
 */
function List<Answer, Item extends { title: string }>(props: ListProps<Answer, Item>) {
  const { answer, stagesOf, search, emptyText, renderItem, isOneColumn } = props
  const stages = useMemo(() => stagesOf(answer), [stagesOf, answer])
  // Stages left without a match stay in the result with no items; `StageSections` drops them.
  const found = useMemo(
    () =>
      stages.map(({ title, items }) => ({
        title,
        items: items.filter((item) => isFoundBy(item.title, search)),
      })),
    [stages, search],
  )
  // Judged by the unfiltered stages, so the text means an empty record and never a search without
  // results.
  if (stages.every(({ items }) => items.length === 0)) return <Text tx={emptyText} style={styles.empty} />
  // Blanks alone don't count as a search. Going from none to 'a' turns the key from 'false' to
  // 'true' and mounts the sections anew, scrolled to the top and all open. From 'a' to 'ap' the
  // key stays, and so do the sections.
  const isSearch = search.trim() !== ''
  return (
    <StageSections
      // What is found begins at the top of the page.
      key={String(isSearch)}
      stages={found}
      renderItem={(item) => renderItem(item, isSearch)}
      isOneColumn={isOneColumn}
    />
  )
}

const styles = StyleSheet.create({
  empty: { ...aeroTheme.text.regular.base, textAlign: 'center', color: aeroTheme.colors.textLighter },
})
