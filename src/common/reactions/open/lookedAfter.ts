import { useEffect } from 'react'
import { watched } from '@/platform/watched'

type Reader = { babyId: string }

/** Who reads the reactions of a baby that may not be the active one. */
const readers = watched<readonly Reader[]>([])

export const lookedAfter = {
  subscribe: readers.subscribe,
  get: readers.get,
  has: (babyId: string) => readers.get().some((reader) => reader.babyId === babyId),
}

/** Has the logs of a baby looked through for reactions until it is told to stop. */
export function lookAfter(babyId: string): () => void {
  const reader = { babyId }
  readers.set([...readers.get(), reader])
  return () => readers.set(readers.get().filter((other) => other !== reader))
}

export const useLookedAfter = (babyId: string | undefined) =>
  useEffect(() => (babyId ? lookAfter(babyId) : undefined), [babyId])
