import { useCallback, useEffect, useMemo, useState } from 'react'
import { type SearchedList, useSearchList } from '@/content'
import { useAppDispatch } from '@/core/store'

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
  const wanted = text.trim() ? text : ''
  const [term, setTerm] = useState('')
  const found = useSearchList(search)
  // What was typed since is a newer search, though nobody has asked for it yet.
  const isBehind = found.state === 'known' && !found.newer && found.search.term !== wanted

  useEffect(() => {
    dispatch(resetSearch())
    return () => {
      dispatch(resetSearch())
    }
  }, [dispatch, resetSearch])
  useEffect(() => void dispatch(handleSearch({ term })), [dispatch, handleSearch, term])
  useEffect(() => {
    const timer = setTimeout(() => setTerm(wanted), RESTING)
    return () => clearTimeout(timer)
  }, [wanted])

  return {
    text,
    setText,
    isBlank: !text.trim(),
    searchNow: () => setTerm(wanted),
    list: useMemo(() => (isBehind ? { ...found, newer: 'loading' as const } : found), [found, isBehind]),
    loadMore: useCallback(() => void dispatch(loadMore()), [dispatch, loadMore]),
  }
}
