import { useEffect, useMemo } from 'react'
import { foodSearch } from '@/content'
import { useAppDispatch, useAppSelector } from '@/core/store'
import type { FoodCard } from '@/model/records'
import { suggestionsFor } from './suggestions'

/** Shorter terms leave the parent with the pictures. */
const LONG_TERM = 8

/** What the compact list holds that stands in the place of the cards. Any change empties it until all has settled. */
export function useSuggestions(): FoodCard[] {
  const dispatch = useAppDispatch()
  const term = useAppSelector(({ search }) => search.searchTerm)
  const found = useAppSelector(foodSearch.selectFoundFoods)
  const isSearching = useAppSelector(({ search }) => search.isSearching)
  const isShown = useAppSelector(({ search }) => search.showSuggestions)
  const suggestions = useMemo(() => (term.length < LONG_TERM ? [] : suggestionsFor(term, found)), [term, found])

  useEffect(() => {
    dispatch(foodSearch.setShowSuggestions(false))
    if (suggestions.length === 0 || isSearching) return
    const timer = setTimeout(() => dispatch(foodSearch.setShowSuggestions(true)), 200)
    return () => clearTimeout(timer)
  }, [dispatch, suggestions, isSearching])

  return isShown ? suggestions : []
}
