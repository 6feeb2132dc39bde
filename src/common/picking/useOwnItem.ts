import { useState } from 'react'

/**
 * What a parent types in for want of an entry. Its row adds it, and so does the button that confirms the selection: what
 * stands in the field then was meant.
 */
export function useOwnItem<Item extends { id: string }>(chosen: readonly Item[], toItem: (title: string) => Item) {
  /** Nothing as long as the row isn't a field. */
  const [text, setText] = useState<string>()
  const title = text?.trim()
  const own = title ? toItem(title) : undefined
  const isNew = own !== undefined && chosen.every(({ id }) => id !== own.id)
  return {
    /** Those that are chosen, and what stands in the field. */
    all: isNew ? [...chosen, own] : [...chosen],
    hasText: own !== undefined,
    row: { text, onText: setText },
  }
}
