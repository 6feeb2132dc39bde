/*
 * Draws the common page of all result lists: a title row, chips for the filters in force, and
 * below them the cards or what stands in for them. The caller owns the search and passes its
 * state, the cards and a renderer. Chips and pulling down both go back to the caller through
 * onFilter, which is expected to start a new search whose state then arrives as list.
 */
import X from 'lucide-react-native/icons/x'
import type { ReactElement } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { FilterButton } from '@/common/FilterButton'
import { TitleRow } from '@/common/headers/TitleRow'
import { SearchOffline } from '@/common/SearchOffline'
import type { useSearchList } from '@/content'
import { goBack, navigate, Routes } from '@/core/navigation'
import type { Known } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import {
  aeroTheme,
  Grid,
  LoadingFailed,
  NextPage,
  PlaceholderCards,
  RetryStrip,
  Screen,
  Text,
  useFrameWidth,
} from '@/ui'
import type { Chip } from './chips'

/** Two columns with the room that the grid leaves around them. */
export const useCardWidth = () => (useFrameWidth() - 48) / 2

/**
 * One shared function for handlers that have nothing to do, so the grid doesn't get a new one on
 * every draw.
 */
const nothing = () => {}

interface ResultsPageProps<Answer, Filters, Card extends { id: string }> {
  title: string
  /**
   * The second part lets a caller pass the loading or failure of another request in place of the
   * search, as the courses page does. A known list must come from a search, since Cards reads its
   * newer, more and search fields.
   */
  list: ReturnType<typeof useSearchList<Answer, Filters>> | Exclude<Known<never>, { state: 'known' }>
  /**
   * May be fewer than the search found, as when courses are left out of the guides. Whether the
   * page counts as empty is judged by these cards and not by the answer.
   */
  cards: readonly Card[]
  /** Draws a card again only when it is another function. */
  renderCard: (card: Card) => ReactElement
  /**
   * Any chip also marks the filter button as filtered. Labels serve as keys, so they have to
   * differ from one another.
   */
  chips?: readonly Chip<Filters>[]
  /** Searches again under other filters. */
  onFilter: (filters: Partial<Filters>) => void
  /**
   * Without it the title row has no filter button.
   */
  onFiltersPress?: () => void
  onEndReached?: () => void
  /** The list was opened from the home tab, where going back leads. */
  isFromHome?: boolean
  /** Above the cards. */
  note?: ReactElement
}

/** All that a search found of one kind. */
export function ResultsPage<Answer, Filters, Card extends { id: string }>(
  props: ResultsPageProps<Answer, Filters, Card>,
) {
  const { title, list, chips = [], onFilter, onFiltersPress, isFromHome } = props
  useLanguage()
  // The order matters: going back first takes this page off the stack, and only then does the page
  // change to home. Navigating alone would leave the results open behind it.
  const leave = () => {
    goBack()
    if (isFromHome) navigate(Routes.home)
  }
  return (
    <Screen statusBarStyle="light">
      <View style={styles.head}>
        <TitleRow title={title} onBack={leave} isTitleBack>
          {onFiltersPress && <FilterButton isFiltered={chips.length > 0} onPress={onFiltersPress} />}
        </TitleRow>
        {chips.length > 0 && (
          <View style={styles.chips}>
            {chips.map(({ label, left }) => (
              <Pressable
                key={label}
                accessibilityRole="button"
                aria-label={translate('spoken.remove', { name: label })}
                hitSlop={4}
                onPress={() => onFilter(left)}
                style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
              >
                <Text text={label} style={styles.label} />
                <X size={16} color={colors.brandPrimary} />
              </Pressable>
            ))}
          </View>
        )}
      </View>
      <Cards {...props} list={list} />
    </Screen>
  )
}

/**
 * The order of the checks matters: loading and failure are dealt with first, because the fields
 * read further down exist only on a known list.
 */
function Cards<Answer, Filters, Card extends { id: string }>(props: ResultsPageProps<Answer, Filters, Card>) {
  const { list, cards, renderCard, onFilter, onEndReached = nothing, note } = props
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  const width = useCardWidth()
  if (list.state === 'loading') return <PlaceholderCards cardWidth={width} />
  if (list.state === 'failed') {
    // Offline, a notice takes the place of the retry button.
    return isOffline ? <SearchOffline /> : <LoadingFailed onRetry={list.retry} />
  }
  // An empty list is final only when no newer search is running or has failed. With no cards and
  // newer at 'failed', the grid branch is taken instead, so that the retry strip can be seen.
  if (cards.length === 0 && !list.newer) return <Text tx="explore.noResults" style={styles.nothing} />
  // A failed newer search doesn't take the earlier cards away; the strip above them offers another
  // try.
  return (
    <>
      {list.newer === 'failed' && <RetryStrip text={translate('explore.notSearched')} onRetry={list.retry} />}
      {note}
      <Grid
        items={cards}
        renderItem={renderCard}
        isRefreshing={list.newer === 'loading'}
        onRefresh={() => onFilter(list.search.filters)}
        onScroll={nothing}
        onEndReached={onEndReached}
        footer={<NextPage page={list.more} onRetry={list.retry} />}
      />
    </>
  )
}

/**
 * Declared below the components that use them, which works because those read them while drawing,
 * after the whole module has run.
 */
const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingBottom: 8 },
  chip: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 18,
    backgroundColor: colors.backgroundTertiary,
  },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.sm, color: colors.brandPrimary },
  nothing: { ...text.bold.lg, paddingTop: 48, textAlign: 'center', color: colors.brandPrimary },
})
