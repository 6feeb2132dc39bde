import { useEffect } from 'react'
import { foodSearch } from '@/content'
import { useAppDispatch, useAppSelector } from '@/core/store'

/** Shorter terms leave the parent with the pictures. */
const LONG_TERM = 8

/** Whether the compact list stands in the place of the cards. Any change takes it away until all has settled again. */
export function useSuggestions(): boolean {
  const dispatch = useAppDispatch()
  const term = useAppSelector(({ search }) => search.searchTerm)
  const count = useAppSelector(({ search }) => search.foundCount)
  const isSearching = useAppSelector(({ search }) => search.isSearching)

  useEffect(() => {
    dispatch(foodSearch.setShowSuggestions(false))
    if (term.length < LONG_TERM || count === 0 || isSearching) return
    const timer = setTimeout(() => dispatch(foodSearch.setShowSuggestions(true)), 200)
    return () => clearTimeout(timer)
  }, [dispatch, term, count, isSearching])

  return useAppSelector(({ search }) => search.showSuggestions && search.foundCount > 0)
}
