/*
 * Shows one library category, either as a carousel for each subcategory or as pairs of cards. The
 * category is looked up by the route's id among all categories; the search term and the applied
 * kinds then decide which rows are built from it. A search or a filter turns the carousels into
 * one flat list drawn from all subcategories. Loading, a failed load and an unknown id are dealt
 * with before the page itself is drawn.
 */
import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { FilterButton } from '@/common/FilterButton'
import { TitleRow } from '@/common/headers/TitleRow'
import { LibraryCarousel } from '@/common/library'
import type { LibraryCategory, LibraryPage } from '@/content'
import { goBack, Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { itemsOf } from '@/model/records/collections'
import { aeroTheme, LoadingFailed, Rows, Screen, Text } from '@/ui'
import { CardPair, inPairs, type PairRow } from '../CardPair'
import { useCategories } from '../categories'
import { NoResults } from '../NoResults'
import { PlaceholderPairs } from '../PlaceholderPairs'
import { SearchField } from '../SearchField'
import { filterPages, getCategoryPages } from './filterPages'
import { LibraryCategoryBottomSheet } from './LibraryCategoryBottomSheet'
import { useContentFilter } from './useContentFilter'

/**
 * The kind tells the two shapes apart when a row is drawn.
 */
type Row = PairRow | { id: string; kind: 'carousel'; title: string; pages: LibraryPage[] }

const carousels = ({ subcategoriesCollection }: LibraryCategory): Row[] =>
  itemsOf(subcategoriesCollection).map(({ sys, name, pagesCollection }) => ({
    id: sys.id,
    kind: 'carousel',
    title: name ?? '',
    pages: itemsOf(pagesCollection),
  }))

/**
 * Kept outside the component so that the list gets the same function at each render. It reads the
 * styles declared further down only when called, after the module has been set up.
 */
const renderRow = (row: Row) =>
  row.kind === 'pair' ? (
    <CardPair pair={row.pair} />
  ) : (
    <View style={styles.carousel}>
      <LibraryCarousel title={row.title} items={row.pages} />
    </View>
  )

/** Everything in one category of the library. */
export function LibraryCategoryDetailScreen() {
  const { id } = useParams(Routes.libraryCategoryDetail)
  const categories = useCategories()
  const category = categories.state === 'known' ? categories.data?.find(({ sys }) => sys.id === id) : undefined
  const [term, setTerm] = useState('')
  // Ticks in the sheet leave the rows alone; only the applied kinds count, and they change on
  // applying or clearing.
  const filter = useContentFilter()
  const { applied } = filter
  // A term of mere spaces is no search, so the carousels stay.
  const isFiltering = term.trim() !== '' || applied.length > 0
  // Carousels appear only without a search or filter. A category with no subcategories yields
  // none, so it falls through to pairs of its own pages, where an empty term and no kinds let
  // through each title once.
  const rows = useMemo(() => {
    if (!category) return []
    const subcategories = isFiltering ? [] : carousels(category)
    return subcategories.length > 0
      ? subcategories
      : inPairs(filterPages(getCategoryPages(category), term, applied), category.sys.id)
  }, [category, isFiltering, term, applied])
  // Hooks must stay above the returns below, since React needs the same ones in the same order at
  // each render.
  useLanguage()

  if (categories.state === 'loading') return <PlaceholderPairs />
  if (!category) {
    // A failed load can be tried again. If the library is known but lacks this id, loading has
    // nothing to repair, so the retry button goes back too.
    const retry = categories.state === 'failed' ? categories.retry : goBack
    return <LoadingFailed onRetry={retry} onBack={goBack} />
  }
  // The key of the rows changes with the term and the kinds, for example
  // "egg/quickReads,mealIdeas", so each new result gets a fresh list instead of keeping the old
  // scroll position.
  return (
    <Screen statusBarStyle="light">
      <View style={styles.head}>
        <TitleRow title={category.name ?? ''}>
          <FilterButton
            label={translate('library.filterBy')}
            isFiltered={applied.length > 0}
            dotStyle={styles.dot}
            onPress={filter.open}
          />
        </TitleRow>
        <SearchField onTerm={setTerm} />
        {applied.length > 0 && (
          <Pressable accessibilityRole="button" onPress={filter.clear} style={styles.clear}>
            <Text text={`${translate('library.clearAllFilters')} (${applied.length})`} style={styles.clearText} />
          </Pressable>
        )}
      </View>
      {rows.length > 0 ? (
        <Rows
          key={isFiltering ? `${term}/${applied}` : ''}
          rows={rows}
          renderRow={renderRow}
          contentContainerStyle={styles.list}
        />
      ) : isFiltering ? (
        <NoResults searchTerm={term} />
      ) : (
        <Text text="No items in this category" style={styles.nothing} />
      )}
      <LibraryCategoryBottomSheet {...filter.form} />
    </Screen>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16 },
  dot: {
    top: 4,
    left: 24,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    backgroundColor: colors.brandPrimary,
  },
  clear: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  clearText: { ...text.semibold.sm, color: colors.brandPrimary, textDecorationLine: 'underline' },
  list: { paddingTop: 12, paddingBottom: 32 },
  carousel: { paddingBottom: 24 },
  nothing: { ...text.regular.base, padding: 32, textAlign: 'center', color: colors.textLighter },
})
