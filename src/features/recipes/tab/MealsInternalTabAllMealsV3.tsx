import { useCallback, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCollapsingHeader } from '@/common/collapsingHeader'
import { FoodSuggestionFormV3 } from '@/common/suggestion'
import { clickedObjectIDs, clickedObjectIDsAfterSearch, recipesSearch, useSearchList, viewedObjectIDs } from '@/content'
import { navigate, Routes, useRecipesScroll } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { AeroButton, aeroTheme, EmptyStateV3, KeyboardAwareScroll, Text, useBusy } from '@/ui'
import { setActiveTab } from '../state'
import { MealsList } from './MealsList'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { useFavouriteHearts } from './useFavouriteHearts'

/** With fewer cards the list is too short for its header to give way. */
const FEW = 3

type Found = { results: readonly RecipeCard[]; queryID?: string; indexName?: string }
const NOTHING: Found = { results: [] }

const objectIdOf = ({ objectID, id }: RecipeCard) => objectID || id

/** Tells the search service which of its hits were seen and opened. */
function useInsights({ results, queryID, indexName: index }: Found) {
  useEffect(() => {
    const objectIDs = results.map(objectIdOf).filter(Boolean)
    if (index && objectIDs.length > 0) viewedObjectIDs({ index, objectIDs, eventName: 'Meals Viewed' })
  }, [results, index])

  return useCallback(
    (recipe: RecipeCard) => {
      const objectID = objectIdOf(recipe)
      const click = index && objectID && { index, objectIDs: [objectID], eventName: 'Meal Clicked' }
      if (click && queryID) {
        const positions = [results.indexOf(recipe) + 1]
        clickedObjectIDsAfterSearch({ ...click, queryID, positions })
      } else if (click) clickedObjectIDs(click)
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
  const newer = isKnown ? list.newer : undefined
  const onScroll = useCollapsingHeader(
    useMealsTabV3Context(),
    useRecipesScroll().scrollY,
    found.results.length > FEW && !newer,
  )
  const [isRefreshing, refresh] = useBusy(() => dispatch(recipesSearch.refreshSearch()))
  useLanguage()

  if (list.state === 'failed' || newer === 'failed') {
    return <SearchFailed error={list.state === 'failed' ? list.error : ''} onRetry={list.retry} />
  }
  if (list.state === 'loading' || (newer === 'loading' && !isRefreshing)) {
    return <Text accessibilityRole="alert" tx="recipesSearch.results" style={styles.searching} />
  }
  const { term } = list.search
  if (found.results.length === 0) return <NothingFound key={term} searchTerm={term} />
  return (
    <MealsList
      recipes={found.results}
      toggleFavourite={toggleFavourite}
      onPress={open}
      onScroll={onScroll}
      refresh={{ isRefreshing, onRefresh: refresh }}
    />
  )
}

/** A list from before could hold what the parent has just left out, so none shows. */
function SearchFailed({ error, onRetry }: { error: string; onRetry: () => Promise<void> }) {
  const [isAsking, retry] = useBusy(onRetry)
  const isNetwork = !error || error.includes('Error: Unreachable hosts')
  return (
    <View style={styles.failed}>
      <Text
        accessibilityRole="alert"
        text={isNetwork ? translate('recipesSearch.networkError') : error}
        style={styles.error}
      />
      <AeroButton text="Refresh" loading={isAsking} onPress={retry} containerStyle={styles.refresh} />
    </View>
  )
}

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

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  searching: { ...text.bold.sm, paddingTop: 24, textAlign: 'center', color: colors.brandPrimary },
  failed: { alignItems: 'center', gap: 24, paddingTop: 48, paddingHorizontal: 32 },
  error: { ...text.regular.base, textAlign: 'center', color: colors.textDarker },
  refresh: { width: 200 },
  nothing: { paddingHorizontal: 16, paddingBottom: 32, gap: 24 },
})
