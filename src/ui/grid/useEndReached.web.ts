import { type RefObject, useEffect } from 'react'

interface Reading {
  list: RefObject<HTMLElement | null>
  /** Stands behind the last of `items`. */
  end: RefObject<HTMLElement | null>
  items: readonly unknown[]
  /** As long as some are still to be drawn, the end says nothing. */
  isComplete: boolean
  /** How far ahead the end is seen, in heights of the list. */
  ahead: number
}

/** Asks for what follows in a list before the parent gets to its end. */
export function useEndReached({ list, end, items, isComplete, ahead }: Reading, onEndReached?: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the end is looked for anew behind every page
  useEffect(() => {
    if (!isComplete || !end.current || !onEndReached) return
    const observer = new IntersectionObserver(
      // A busy browser tells several changes at once: only the last still holds.
      (changes) => changes.at(-1)?.isIntersecting && onEndReached(),
      { root: list.current, rootMargin: `0px 0px ${100 * ahead}% 0px` },
    )
    observer.observe(end.current)
    return () => observer.disconnect()
  }, [items, isComplete, onEndReached])
}
