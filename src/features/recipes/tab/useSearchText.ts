import { useEffect, useState } from 'react'
import { recipesSearch } from '@/content'
import { useAppSelector } from '@/core/store'

/** What the search field holds: the parent's typing, until anybody searches for something else. */
export function useSearchText(): [text: string, setText: (text: string) => void] {
  const search = useAppSelector(recipesSearch.selectSearch)
  const [text, setText] = useState(search.term)
  useEffect(() => setText(search.term), [search])
  return [text, setText]
}
