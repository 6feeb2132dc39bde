/*
 * Draws the hits of the current search for meals and reports views and clicks to the search
 * service. useSearchList gives the list, FoundMeals covers waiting and failure, and MealsList
 * draws the cards. Opening a hit hands its search origin to the recipe page, where useReadReport
 * needs it to report a read.
 */
import { useCallback, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { FoodSuggestionFormV3 } from '@/common/suggestion'
import { clickedObjectIDs, clickedObjectIDsAfterSearch, recipesSearch, useSearchList, viewedObjectIDs } from '@/content'
import { navigate, Routes, useRecipesScroll } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { EmptyStateV3, KeyboardAwareScroll, useBusy } from '@/ui'
import { setActiveTab } from '../state'
import { FoundMeals } from './FoundMeals'
import { MealsList } from './MealsList'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { useFavouriteHearts } from './useFavouriteHearts'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 3

type Found = { results: readonly RecipeCard[]; queryID?: string; indexName?: string }
/**
 * One shared object, so that results keeps its identity while no answer is known and the view
 * effect does not run again at each draw.
 */
const NOTHING: Found = { results: [] }

/**
 * An empty objectID falls back to the id too, because of `||`.
 */
const objectIdOf = ({ objectID, id }: RecipeCard) => objectID || id

/** Tells the search service which of its hits were seen and opened. */
function useInsights({ results, queryID, indexName: index }: Found) {
  // Runs for each new results array, and reports nothing without an index or without hits.
  useEffect(() => {
    const objectIDs = results.map(objectIdOf).filter(Boolean)
    if (index && objectIDs.length > 0) viewedObjectIDs({ index, objectIDs, eventName: 'Meals Viewed' })
  }, [results, index])

  return useCallback(
    (recipe: RecipeCard) => {
      const objectID = objectIdOf(recipe)
      const click = index && objectID && { index, objectIDs: [objectID], eventName: 'Meal Clicked' }
      if (click && queryID) {
        // Positions count from 1: the first hit has index 0 and is sent as 1. indexOf compares by
        // identity, so the card must be the very object from results; a copy would give 0.
        const positions = [results.indexOf(recipe) + 1]
        clickedObjectIDsAfterSearch({ ...click, queryID, positions })
      } else if (click) clickedObjectIDs(click)
      // Without a queryID the page opens with no origin, and reading to the end is then not
      // reported as a result of a search.
      const origin = click && queryID && { algoliaQueryID: queryID, algoliaIndex: index, algoliaObjectID: objectID }
      navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { ...recipe, ...(origin || {}) } })
    },
    [results, index, queryID],
  )
}

/** What a search for meals has found. */
export function MealsInternalTabAllMealsV3() {
  const dispatch = useAppDispatch()
  const list = useSearchList(recipesSearch)
  const isKnown = list.state === 'known'
  const found = isKnown ? list.data : NOTHING
  const open = useInsights(found)
  const toggleFavourite = useFavouriteHearts('meals-all')
  // Four hits let the header give way, three do not. It also holds while a newer search is loading
  // or has failed, since FoundMeals may then show a short text instead of the list.
  const onScroll = useCollapsingHeader(
    useMealsTabV3Context(),
    useRecipesScroll().scrollY,
    found.results.length > FEW && !(isKnown && list.newer),
  )
  // Asks for the term of the list on show, which can differ from what now stands in the field.
  const [isRefreshing, refresh] = useBusy(() => dispatch(recipesSearch.refreshSearch(isKnown ? list.search.term : '')))
  useLanguage()

  return (
    <FoundMeals list={list} isRefreshing={isRefreshing}>
      {({ search: { term } }) =>
        found.results.length === 0 ? (
          <NothingFound key={term} searchTerm={term} />
        ) : (
          <MealsList
            recipes={found.results}
            toggleFavourite={toggleFavourite}
            onPress={open}
            onScroll={onScroll}
            refresh={{ isRefreshing, onRefresh: refresh }}
          />
        )
      }
    </FoundMeals>
  )
}

/**
 * The caller keys this by term, so a new term mounts a fresh form and nothing typed for the last
 * one is kept. A sent suggestion leads to the ideas.
 */
function NothingFound({ searchTerm }: { searchTerm: string }) {
  const dispatch = useAppDispatch()
  return (
    <KeyboardAwareScroll contentContainerStyle={styles.nothing}>
      <EmptyStateV3 subTitleText={translate('tastara.recipesTab.allMeals.emptyStateText', { searchTerm })} />
      <FoodSuggestionFormV3
        searchTerm={searchTerm}
        sourceScreen="meals-screen"
        onSubmitSuccess={() => dispatch(setActiveTab('ideas'))}
      />
    </KeyboardAwareScroll>
  )
}

const styles = StyleSheet.create({ nothing: { paddingHorizontal: 16, paddingBottom: 32, gap: 24 } })
