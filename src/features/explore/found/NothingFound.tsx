/*
 * Takes the place of the results when a term has found nothing of any kind. It offers a form for
 * suggesting the term as a food, and below it a row of popular searches in the current language. A
 * tap on one of those hands the term to the caller and starts the universal search at once.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { FoodSuggestionForm } from '@/common/suggestion'
import { exploreUniversalSearch } from '@/content'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, KeyboardAwareScroll, Text } from '@/ui'
import { POPULAR_SEARCHES } from '../search/terms'

interface NothingFoundProps {
  searchTerm: string
  /**
   * This component keeps no term of its own; it can change the term only through this function.
   */
  setSearchTerm: (term: string) => void
}

/** Nothing was found: the parent can ask for it, or look for what others do. */
export function NothingFound({ searchTerm, setSearchTerm }: NothingFoundProps) {
  const dispatch = useAppDispatch()
  // Also chooses the list in `POPULAR_SEARCHES`, so that table needs an entry for each language
  // this hook can return. Without one, the `map` below would fail on `undefined`.
  const language = useLanguage()
  const searchFor = (term: string) => {
    // The same term goes to the caller and to the search, so that the two agree. `useFound` then
    // asks again only if the term of the list differs or filters are set on it.
    setSearchTerm(term)
    // Foods are looked for while the field changes; the rest would wait until it rests.
    void dispatch(exploreUniversalSearch.handleSearch({ term }))
  }
  return (
    <KeyboardAwareScroll contentContainerStyle={styles.page}>
      <View style={styles.words}>
        <Text accessibilityRole="header" tx="explore.results" style={styles.title} />
        <Text style={styles.line}>
          {translate('explore.noResultsFor')} <Text text={`"${searchTerm}"`} style={styles.term} />?
        </Text>
        <Text tx="explore.noResultsText" style={styles.text} />
      </View>
      <FoodSuggestionForm searchTerm={searchTerm} sourceScreen="search-screen" containerStyle={styles.words} />
      <Text accessibilityRole="header" tx="explore.popularSearches" style={[styles.title, styles.popular]} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {POPULAR_SEARCHES[language].map((term) => (
          <Pressable
            key={term}
            accessibilityRole="button"
            onPress={() => searchFor(term)}
            style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
          >
            <Text text={term} style={styles.chipText} />
          </Pressable>
        ))}
      </ScrollView>
    </KeyboardAwareScroll>
  )
}

const { colors, text } = aeroTheme
/**
 * A chip is at least 44 high, and its radius of 22 is half of that, so its ends are fully round.
 * As this is a minimum, larger letters make the chip grow instead of being cut off.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 32, gap: 24 },
  words: { paddingHorizontal: 16, gap: 12 },
  title: { ...text.bold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  line: { ...text.bold.lg, textAlign: 'center', color: colors.textLighter },
  term: { color: colors.brandPrimary },
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  popular: { textAlign: 'left', paddingHorizontal: 16, marginBottom: -8 },
  chips: { gap: 12, paddingHorizontal: 16 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
  },
  pressed: { backgroundColor: colors.backgroundSecondary },
  chipText: { ...text.regular.base, color: colors.brandPrimary },
})
