/*
 * Shows what a search term finds in four rows: foods, guides, meals and articles. `useFound` runs
 * two searches, one for foods and one for the other three kinds, and each row follows the state of
 * the search it belongs to. A fruitless or wholly failed search replaces the page, while a partial
 * failure keeps what was found and adds a strip for trying again. Guides, meals and articles open
 * with the finder and their position, so that the click can be reported.
 */
import { memo } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { MealsNotKnown, useMealMarks } from '@/common/recipes'
import { useFoodTypes, useRecipeCategories } from '@/content'
import { navigate, Routes, useExploreScroll } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, LoadingFailed, RetryStrip, Text } from '@/ui'
import { useExploreTabContext } from '../ExploreTabContext'
import { FoundArticle, FoundFood, FoundGuide, FoundMeal } from './cards'
import { FoundRow } from './FoundRow'
import { NothingFound } from './NothingFound'
import { openArticle, openGuide, openMeal } from './open'
import { useFound } from './useFound'
import { viewAllArticles, viewAllGuides, viewAllMeals } from './viewAll'

/** With fewer kinds the page is too short for its header to give way. */
const ENOUGH_KINDS = 3

/**
 * Sizes of the placeholders in each row. Food, meal and guide cards get only the width, so a
 * height here has to agree with what those cards draw, or the row jumps when the answer arrives.
 * Article cards take both.
 */
const FOOD = { width: 112, height: 148 }
const GUIDE = { width: 160, height: 160 }
const MEAL = { width: 190, height: 210 }
const ARTICLE = { width: 180, height: 247 }

interface ExploreAllResultsProps {
  searchTerm: string
  setSearchTerm: (term: string) => void
}

/** What a term finds, by kinds. */
export const ExploreAllResults = memo(function ExploreAllResults(props: ExploreAllResultsProps) {
  const { searchTerm, setSearchTerm } = props
  const dispatch = useAppDispatch()
  const { cards, finder, filled, foods, pages, isFruitless, hasFailed, retry } = useFound(searchTerm)
  // Looked up once for all the meals: each card takes its reaction from `marksOf`, and `contents`
  // goes to the notice above the rows.
  const { marksOf, contents } = useMealMarks(cards.meals)
  // The header may give way only when at least three of the four kinds have something and the
  // pages are no longer being searched. Foods and guides alone make `filled` 2, which keeps it in
  // place.
  const onScroll = useCollapsingHeader(
    useExploreTabContext(),
    useExploreScroll().scrollY,
    filled >= ENOUGH_KINDS && !pages.isSearching,
  )
  // The filter forms of the lists behind this page open with their choices at hand.
  useFoodTypes()
  useRecipeCategories()
  useLanguage()

  // The early returns stand after the last hook, since one above a hook would change the order of
  // hooks between renders. `isFruitless` needs an answer from both searches, so a failed one is
  // never shown as "nothing found".
  if (isFruitless) return <NothingFound searchTerm={searchTerm} setSearchTerm={setSearchTerm} />
  // Only when nothing is left to show and neither search is still running. If foods failed but
  // guides were found, `filled` is 1 and the strip below the title appears instead.
  if (hasFailed && filled === 0 && !foods.isSearching && !pages.isSearching) return <LoadingFailed onRetry={retry} />

  // While a search runs, any cards still on hand are taken for those of the search before, so both
  // flags have the same value.
  const ofFoods = { isSearching: foods.isSearching, areOld: foods.isSearching }
  const ofPages = { isSearching: pages.isSearching, areOld: pages.isSearching }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      scrollEventThrottle={64}
      onScroll={onScroll}
      contentContainerStyle={styles.page}
    >
      <Text accessibilityRole="header" tx="explore.results" style={styles.title} />
      {hasFailed && <RetryStrip text={translate('explore.notSearched')} onRetry={retry} />}
      <AllergiesNotKnown />
      <MealsNotKnown contents={contents} />
      <FoundRow
        {...ofFoods}
        title={translate('common.foods')}
        cards={cards.foods}
        size={FOOD}
        onViewAll={() => navigate(Routes.exploreFoodResults)}
        renderCard={(food) => <FoundFood food={food} width={FOOD.width} titleLines={2} />}
      />
      <FoundRow
        {...ofPages}
        title={translate('explore.guides')}
        cards={cards.guides}
        size={GUIDE}
        onViewAll={() => dispatch(viewAllGuides)}
        renderCard={(guide, position) => (
          <FoundGuide guide={guide} width={GUIDE.width} onPress={() => openGuide(guide, finder, position)} />
        )}
      />
      <FoundRow
        {...ofPages}
        title={translate('explore.meals')}
        cards={cards.meals}
        size={MEAL}
        onViewAll={() => dispatch(viewAllMeals)}
        renderCard={(meal, position) => (
          <FoundMeal
            meal={meal}
            width={MEAL.width}
            reaction={marksOf(meal).reaction}
            onPress={() => openMeal(meal, finder, position)}
          />
        )}
      />
      <FoundRow
        {...ofPages}
        title={translate('explore.articles')}
        cards={cards.articles}
        size={ARTICLE}
        onViewAll={() => dispatch(viewAllArticles)}
        renderCard={(article, position) => (
          <FoundArticle article={article} {...ARTICLE} onPress={() => openArticle(article, finder, position)} />
        )}
      />
    </ScrollView>
  )
})

const { colors, text } = aeroTheme
/**
 * The title's negative margin takes 8 from the page's gap of 24, which leaves 16 beneath it.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 32, gap: 24 },
  title: { ...text.bold['2xl'], paddingHorizontal: 16, marginBottom: -8, color: colors.brandPrimary },
})
