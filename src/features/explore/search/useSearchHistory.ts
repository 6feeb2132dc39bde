/*
 * Keeps the search history on screen in step with the one on the device. Every change is written
 * first and the list is then read back, so the state shows what was really stored.
 */
import { useCallback, useEffect, useRef, useState } from 'react'
import { searchHistoryManager } from './history'

const { addSearchTerm, getSearchHistory, removeSearchTerm } = searchHistoryManager

/** A chosen term moves to the top only when the parent no longer looks at its row. */
const LATER = 500

export function useSearchHistory() {
  const [terms, setTerms] = useState<string[]>([])
  // A ref, since starting or stopping the timer needs no new draw.
  const moving = useRef<{ term: string; timer: ReturnType<typeof setTimeout> }>(undefined)

  const show = useCallback(async (changed?: Promise<void>) => {
    await changed
    setTerms(await getSearchHistory())
  }, [])
  useEffect(() => {
    void show()
    return () => clearTimeout(moving.current?.timer)
  }, [show])

  const add = useCallback((term: string) => void show(addSearchTerm(term)), [show])
  const remove = useCallback(
    (term: string) => {
      // Without this the waiting timer would add the term again just after it was removed.
      if (moving.current?.term === term) clearTimeout(moving.current.timer)
      void show(removeSearchTerm(term))
    },
    [show],
  )
  const addLater = useCallback(
    (term: string) => {
      // Choosing a second term within the delay drops the move of the first.
      clearTimeout(moving.current?.timer)
      moving.current = { term, timer: setTimeout(() => add(term), LATER) }
    },
    [add],
  )
  return { terms, add, addLater, remove }
}
