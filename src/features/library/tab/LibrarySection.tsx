/*
 * Turns the library's categories into one flat list of rows: headings, pairs of cards and notes
 * that a category is empty. Without a term the rows come from featured; with one, searchLibrary
 * picks the pages and found makes rows of them. LibraryRow then draws a row by its kind. The
 * scrolling of the list is reported to the tab's header through the context, so the section has to
 * stand within LibraryTabProvider.
 */
import { memo, useCallback, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import type { LibraryCategory } from '@/content'
import { navigate, Routes, useLibraryScroll } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { itemsOf } from '@/model/records/collections'
import { aeroTheme, EmptyState, LoadingFailed, Rows, SectionHeader, Text } from '@/ui'
import { CardPair, inPairs, type PairRow } from '../CardPair'
import { type FoundCategory, searchLibrary, useCategories } from '../categories'
import { NoResults } from '../NoResults'
import { PlaceholderPairs } from '../PlaceholderPairs'
import { useLibraryTabContext } from './LibraryTabContext'

/**
 * The kind tells which fields a row has. A heading bears either the number of results or a way to
 * view all, depending on whether featured or found made it.
 */
type Row =
  | PairRow
  | { id: string; kind: 'heading'; name: string; found?: number; onViewAll?: () => void }
  | { id: string; kind: 'nothing' }

/** The first featured pages of a category, with the way to all that it holds itself. */
function featured(category: LibraryCategory, maxCards: number): Row[] {
  const { id } = category.sys
  // The limit counts cards, not rows: with 4 a category takes up two pairs at the most.
  const pages = inPairs(itemsOf(category.featuredPagesCollection).slice(0, maxCards), id)
  const hasPages = itemsOf(category.pagesCollection).length > 0
  // Looks at the category's own pages, not the featured ones; without any, the heading gets no
  // link.
  const onViewAll = hasPages ? () => navigate(Routes.libraryCategoryDetail, { id }) : undefined
  return [
    { id, kind: 'heading', name: category.name ?? '', onViewAll },
    ...(pages.length > 0 ? pages : [{ id: `${id}/nothing`, kind: 'nothing' as const }]),
  ]
}

const found = ({ category, pages }: FoundCategory): Row[] => [
  { id: category.sys.id, kind: 'heading', name: category.name ?? '', found: pages.length },
  ...inPairs(pages, category.sys.id),
]

interface LibrarySectionProps {
  /** Of each category, as long as nothing is searched for. */
  maxCards?: number
  searchTerm?: string
}

/** The library by its categories, or what a term finds in it. */
export const LibrarySection = memo(function LibrarySection({ maxCards = 4, searchTerm = '' }: LibrarySectionProps) {
  const categories = useCategories()
  // Spaces alone don't count as a search, so the categories stay in view.
  const isSearching = searchTerm.trim() !== ''
  const language = useLanguage()
  const known = categories.state === 'known' ? categories.data : undefined
  // Kept between renders because the search goes through the whole library; new rows are made when
  // the data, the term or the limit changes.
  const rows = useMemo(() => {
    if (!known) return []
    return isSearching
      ? searchLibrary(known, searchTerm).flatMap(found)
      : known.flatMap((category) => featured(category, maxCards))
  }, [known, isSearching, searchTerm, maxCards])
  // Needs known data, so that a search typed while the library loads isn't taken for one without
  // results.
  const isFruitless = known !== undefined && isSearching && rows.length === 0
  // An effect, so that drawing again doesn't report again. A changed term that also finds nothing
  // is reported anew.
  useEffect(() => {
    if (isFruitless) trackPostHog(POSTHOG_EVENTS.guidesSearchNoResult, { searchTerm })
  }, [isFruitless, searchTerm])

  // Stands before the returns below, as hooks must. A single category of a heading and two pairs
  // makes three rows and leaves the last argument false.
  const onScroll = useCollapsingHeader(useLibraryTabContext(), useLibraryScroll().scrollY, rows.length > 3)
  // biome-ignore lint/correctness/useExhaustiveDependencies: some rows bear texts in the language in force
  const renderRow = useCallback((row: Row) => <LibraryRow row={row} />, [language])

  if (categories.state === 'loading') return <PlaceholderPairs />
  if (categories.state === 'failed') return <LoadingFailed onRetry={categories.retry} />
  // Reached in a state that is neither loading, failed nor known.
  if (!known) {
    return (
      <EmptyState
        titleTx="library.errorTitle"
        subTitleTx="library.errorMessage"
        ctaTx="library.goToHome"
        onCtaPress={() => navigate(Routes.home)}
      />
    )
  }
  if (isFruitless) return <NoResults searchTerm={searchTerm} />
  if (rows.length === 0) return <Text text="❌ No categories found" style={styles.nothing} />
  // The key changes with the term, so new results get a new list that starts at the top instead of
  // keeping the old scroll position.
  return (
    <Rows
      key={isSearching ? searchTerm : ''}
      rows={rows}
      renderRow={renderRow}
      onScroll={onScroll}
      contentContainerStyle={styles.list}
    />
  )
})

function LibraryRow({ row }: { row: Row }) {
  if (row.kind === 'pair') return <CardPair pair={row.pair} />
  if (row.kind === 'nothing') return <Text text="No featured pages available" style={styles.nothing} />
  // Categories from featured have no count. The check below also keeps a 0 from being rendered as
  // bare text, which React Native doesn't allow outside a Text.
  const count = row.found && `${row.found} ${translate(row.found === 1 ? 'library.result' : 'library.results')}`
  return (
    <View style={styles.heading}>
      <SectionHeader
        sectionTitle={row.name}
        showViewAll={row.onViewAll !== undefined}
        onPress={row.onViewAll}
        containerStyle={styles.name}
      />
      {count ? <Text text={count} style={styles.count} /> : null}
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 12,
  },
  name: { flex: 1 },
  count: { ...text.regular.base, color: colors.textLighter },
  nothing: { ...text.regular.base, paddingHorizontal: 16, paddingBottom: 12, color: colors.textLighter },
})
