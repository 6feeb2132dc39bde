/*
 * Runs the search page of the explore tab from a single piece of state, the typed term. The term
 * itself drives the error message and an early food search, while a debounced copy decides what
 * the page shows below the header. That is the results for a searchable term, the history for an
 * empty one, and otherwise nothing. Terms enter the history when the field loses focus or when an
 * earlier term is chosen again.
 */
import { useCallback, useEffect, useState } from 'react'
import { OfflineBanner } from '@/common/OfflineBanner'
import { SearchOffline } from '@/common/SearchOffline'
import { exploreFoodsSearch, exploreUniversalSearch } from '@/content'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { Screen, useDebounce } from '@/ui'
import { ExploreTabProvider } from '../ExploreTabContext'
import { ExploreAllResults } from '../found/ExploreAllResults'
import { ExploreHeader } from './ExploreHeader'
import { SearchHistory } from './SearchHistory'
import { isSearchable, problemWith, SEARCH_DEBOUNCE_INTERVAL } from './terms'
import { useSearchHistory } from './useSearchHistory'

/** From so many letters on, foods are looked for while the parent is still typing. */
const ENOUGH = 3

/** One search over foods, guides, meals and articles. */
export const ExploreScreen = () => (
  <ExploreTabProvider>
    <Search />
  </ExploreTabProvider>
)

function Search() {
  const dispatch = useAppDispatch()
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  const [term, setTerm] = useState('')
  // Lags behind term by the debounce interval, so results aren't swapped on every letter.
  const settled = useDebounce(term, SEARCH_DEBOUNCE_INTERVAL)
  const { terms, add, addLater, remove } = useSearchHistory()
  useLanguage()

  // Works on the undelayed term: 'eg' is too short, 'egg' is searched for at once, and 'egg!' is
  // held back by its character.
  useEffect(() => {
    if (!isOffline && term.length >= ENOUGH && isSearchable(term)) dispatch(exploreFoodsSearch.handleSearch({ term }))
  }, [dispatch, term, isOffline])
  // Going offline clears both searches, so that their old answers don't reappear with the
  // connection.
  useEffect(() => {
    if (!isOffline) return
    dispatch(exploreFoodsSearch.resetSearch())
    dispatch(exploreUniversalSearch.resetSearch())
  }, [dispatch, isOffline])

  // Fills the field at once but moves the term up in the history later, so the row doesn't jump
  // away under the finger.
  const searchAgain = useCallback(
    (earlier: string) => {
      setTerm(earlier)
      addLater(earlier)
    },
    [addLater],
  )
  const problem = problemWith(term)

  return (
    <Screen statusBarStyle="light">
      <ExploreHeader
        searchValue={term}
        onTextChange={setTerm}
        onBlur={() => term.trim() && add(term)}
        errorMessage={problem && translate(problem)}
      />
      <OfflineBanner />
      {isSearchable(settled) ? (
        isOffline ? (
          <SearchOffline />
        ) : (
          <ExploreAllResults searchTerm={settled} setSearchTerm={setTerm} />
        )
      ) : settled === '' && terms.length > 0 ? (
        <SearchHistory terms={terms} onPress={searchAgain} onRemove={remove} />
      ) : null}
    </Screen>
  )
}
