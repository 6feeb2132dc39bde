import { useEffect, useMemo, useState } from 'react'
import { useFoodCards } from '@/content'
import type { FoodLog } from '@/model/logs'
import { deviceStorage } from '@/platform'

const KEY = 'foodTitles'

type Titles = Readonly<Record<string, string>>

/** Unreadable titles are none: they come back as foods are seen again. */
async function readTitles(): Promise<Titles> {
  try {
    const stored: unknown = JSON.parse((await deviceStorage.getItem(KEY)) ?? '{}')
    return typeof stored === 'object' && stored ? (stored as Titles) : {}
  } catch {
    return {}
  }
}

/**
 * Names logged foods. The device remembers the titles it has seen: they name the notes of a food that was withdrawn, and
 * all of them as long as nothing answers.
 */
export function useFoodTitles(logs: readonly FoodLog[]): (log: FoodLog) => string | undefined {
  const ids = useMemo(
    () => logs.flatMap(({ foodId, customTitle }) => (customTitle === undefined ? foodId : [])),
    [logs],
  )
  const { cardOf, areAnswered } = useFoodCards(ids)
  const [saved, setSaved] = useState<Titles>()
  useEffect(() => void readTitles().then(setSaved), [])

  useEffect(() => {
    if (!saved) return
    const fresh = ids.flatMap((id) => {
      const title = cardOf(id)?.title
      return title && saved[id] !== title ? [[id, title]] : []
    })
    if (fresh.length === 0) return
    const titles = { ...saved, ...Object.fromEntries(fresh) }
    setSaved(titles)
    deviceStorage.setItem(KEY, JSON.stringify(titles)).catch(() => {})
  }, [saved, ids, cardOf])

  return ({ foodId, customTitle }) =>
    customTitle ?? (cardOf(foodId)?.title || saved?.[foodId] || (areAnswered ? 'Food' : undefined))
}
