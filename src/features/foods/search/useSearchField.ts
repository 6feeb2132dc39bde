import { useEffect, useRef, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { searchAllFoods, searchWithoutTerm, settleTerm } from './actions'

/** How long a parent rests before what they typed counts as the term. */
const SEARCH_DEBOUNCE_INTERVAL = 1000

/** The text of the search field. Typing asks nothing of the service. */
export function useSearchField() {
  const dispatch = useAppDispatch()
  const term = useAppSelector(({ search }) => search.searchTerm)
  const [searchValue, setSearchValue] = useState(term)
  // Others search this list too, and a change of language empties the field.
  useEffect(() => setSearchValue(term), [term])
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stopWaiting = () => clearTimeout(timer.current)
  useEffect(() => () => clearTimeout(timer.current), [])

  return {
    searchValue,
    onTextChange(text: string) {
      setSearchValue(text)
      stopWaiting()
      timer.current = setTimeout(() => dispatch(settleTerm(text)), SEARCH_DEBOUNCE_INTERVAL)
    },
    onSubmit() {
      stopWaiting()
      dispatch(searchAllFoods(searchValue))
    },
    onClearSearch() {
      stopWaiting()
      // The term may not know yet what was just typed.
      setSearchValue('')
      dispatch(searchWithoutTerm())
    },
  }
}
