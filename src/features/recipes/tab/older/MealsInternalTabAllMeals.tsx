/*
 * Shows the results of the recipe search as tiles, or a form for suggesting a food when there are
 * none. `FoundMeals` hands over the results together with the search they belong to. The header
 * with the filter icon is part of both branches, so filters that leave nothing can still be
 * changed.
 */
import { StyleSheet, View } from 'react-native'
import { FoodSuggestionForm } from '@/common/suggestion'
import { recipesSearch, useSearchList } from '@/content'
import { useAppDispatch } from '@/core/store'
import { EmptyState, KeyboardAwareScroll, useBusy } from '@/ui'
import { FoundMeals } from '../FoundMeals'
import { CardTiles } from './CardTiles'
import { AllMealsHeader } from './MealsHeader'

/** What a search for meals has found. */
export function MealsInternalTabAllMeals() {
  const dispatch = useAppDispatch()
  const list = useSearchList(recipesSearch)
  const [isRefreshing, refresh] = useBusy(() => dispatch(recipesSearch.refreshSearch('')))
  // The form has the term as its key: a search for another term mounts a new form, without the
  // state of the last one.
  return (
    <FoundMeals list={list} isRefreshing={isRefreshing}>
      {({ data: { results }, search: { term } }) =>
        results.length > 0 ? (
          <CardTiles meals={results} Header={AllMealsHeader} refresh={{ isRefreshing, onRefresh: refresh }} />
        ) : (
          <KeyboardAwareScroll>
            <AllMealsHeader />
            <EmptyState subTitleTx="search.track" />
            <View style={styles.form}>
              <FoodSuggestionForm key={term} searchTerm={term} sourceScreen="meals-screen" />
            </View>
          </KeyboardAwareScroll>
        )
      }
    </FoundMeals>
  )
}

const styles = StyleSheet.create({ form: { padding: 16 } })
