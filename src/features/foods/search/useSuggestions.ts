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
  const list = useAppSelector(foodSearch.selectList)
  const isShown = useAppSelector(({ search }) => search.showSuggestions)
  const found = list.state === 'known' && list.more !== 'loading' ? list.data.results : undefined
  const isAnswer = list.state === 'known' && list.search.term === term
  const suggestions = useMemo(
    () => (!found || term.length < LONG_TERM ? [] : isAnswer ? found : suggestionsFor(term, found)),
    [term, found, isAnswer],
  )

  useEffect(() => {
    dispatch(foodSearch.setShowSuggestions(false))
    if (suggestions.length === 0) return
    const timer = setTimeout(() => dispatch(foodSearch.setShowSuggestions(true)), 200)
    return () => clearTimeout(timer)
  }, [dispatch, suggestions])

  return isShown ? suggestions : []
}
