import { useCallback, useEffect, useState } from 'react'
import { type SearchedList, useSearchList } from '@/content'
import { useAppDispatch } from '@/core/store'
import { useDebounce } from '@/ui'

/** How long a parent rests before what they typed is searched. */
const RESTING = 500

type Search<Answer, Filters> = Pick<
  SearchedList<Answer, Filters>,
  'handleSearch' | 'loadMore' | 'resetSearch' | 'selectList' | 'askAgain'
>

/** A list to pick from: it begins with everything, follows what is typed, and leaves nothing behind. */
export function usePickedSearch<Answer, Filters>(search: Search<Answer, Filters>) {
  const { handleSearch, loadMore, resetSearch } = search
  const dispatch = useAppDispatch()
  const [text, setText] = useState('')
  const rested = useDebounce(text, RESTING)
  const term = rested.trim() ? rested : ''

  useEffect(() => {
    dispatch(resetSearch())
    return () => {
      dispatch(resetSearch())
    }
  }, [dispatch, resetSearch])
  useEffect(() => void dispatch(handleSearch({ term })), [dispatch, handleSearch, term])

  return {
    text,
    setText,
    isBlank: !text.trim(),
    list: useSearchList(search),
    loadMore: useCallback(() => void dispatch(loadMore()), [dispatch, loadMore]),
  }
}
