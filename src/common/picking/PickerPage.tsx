import type { ReactElement, ReactNode } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { useLanguage } from '@/i18n'
import {
  AeroButton,
  AeroSearchBar,
  aeroTheme,
  Loading,
  LoadingFailed,
  NextPage,
  RetryStrip,
  Screen,
  Standing,
  Text,
  useHeader,
} from '@/ui'
import type { usePickedSearch } from './usePickedSearch'

type Searched = ReturnType<typeof usePickedSearch>

/** What became of the items to pick from; `newer` and `more` as for a list that is searched. */
export type PickedList = {
  state: Searched['list']['state']
  retry: () => unknown
  newer?: 'loading' | 'failed'
  more?: 'loading' | 'failed'
}

interface PickerPageProps<Item extends { id: string }> {
  title: string
  /** The header shows for whom it is, and changes the baby as long as that isn't settled. */
  babies?: 'choice' | 'fixed'
  /** Of the search field. */
  placeholder?: string
  /** In place of the current experience's search field. */
  searchField?: ReactNode
  /** Above the list. */
  label?: string
  /** An empty list says nothing. */
  isSilent?: boolean
  button: string
  /** Says that the list is that of the search before. */
  notSearched: string
  /** In the list's place while there is none. */
  spinner?: 'small' | 'large'
  search: Searched
  /** Without it the list ends with what was found first. */
  loadMore?: () => void
  /** Where the items come from elsewhere than from the search. */
  list?: PickedList
  /** In the order shown; those that the parent typed in stay there whatever became of the search. */
  items: readonly Item[]
  /** Draws the rows again only when it is another function. */
  renderItem: (row: { item: Item }) => ReactElement
  /** Between the search field and the list. */
  above?: ReactNode
  canConfirm: boolean
  isConfirming?: boolean
  onConfirm: () => void
}

/** A page on which a parent searches and ticks what was eaten. */
export function PickerPage<Item extends { id: string }>(props: PickerPageProps<Item>) {
  const { title, babies, search, items, renderItem, above, canConfirm, isConfirming, onConfirm } = props
  const { text, setText } = search
  const list: PickedList = props.list ?? search.list
  useLanguage()
  useHeader(
    {
      title,
      leftIcon: 'back',
      RightActionComponent: babies ? <HeaderProfile isFixed={babies === 'fixed'} /> : undefined,
    },
    [babies],
  )

  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      {babies && <HeaderTray />}
      <View style={styles.top}>
        {props.searchField ?? (
          <AeroSearchBar searchValue={text} onTextChange={setText} placeholder={props.placeholder} />
        )}
        {above}
        {props.label && <Text accessibilityRole="header" text={props.label} style={styles.label} />}
      </View>
      {list.newer === 'failed' && <RetryStrip text={props.notSearched} onRetry={list.retry} />}
      <FlatList
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListFooterComponent={
          <Rest list={list} isEmpty={items.length === 0} isSilent={props.isSilent} spinner={props.spinner} />
        }
        onEndReached={props.loadMore}
        style={list.newer === 'loading' ? styles.waiting : styles.fill}
      />
      <Standing style={styles.footer}>
        <AeroButton text={props.button} disabled={!canConfirm} loading={isConfirming} onPress={onConfirm} />
      </Standing>
    </Screen>
  )
}

type RestProps = { list: PickedList; isEmpty: boolean; isSilent?: boolean; spinner?: 'small' | 'large' }

const Rest = ({ list, isEmpty, isSilent, spinner = 'large' }: RestProps) => {
  if (list.state === 'failed') return <LoadingFailed onRetry={list.retry} />
  if (list.state === 'loading' || (isEmpty && list.newer === 'loading')) {
    return (
      <View style={styles.loading}>
        <Loading size={spinner} />
      </View>
    )
  }
  if (isEmpty && !isSilent)
    return <Text accessibilityRole="alert" tx="tastara.tracker.noResults" style={styles.nothing} />
  return <NextPage page={list.more} onRetry={list.retry} />
}

const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { paddingHorizontal: 20, paddingTop: 16 },
  label: { ...type.semibold.lg, marginTop: 12, marginBottom: 4, color: colors.brandPrimary },
  fill: { flex: 1 },
  waiting: { flex: 1, opacity: 0.5 },
  list: { paddingHorizontal: 20, paddingBottom: 24 },
  loading: { paddingVertical: 48 },
  nothing: { ...type.regular.base, paddingVertical: 48, textAlign: 'center', color: colors.textLighter },
  footer: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
  },
})
