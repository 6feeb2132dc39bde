function attempt<Result>(work: () => Result, otherwise: Result): Result {
  try {
    return work()
  } catch {
    return otherwise
  }
}

/**
 * Several stores share the browser's local storage; each marks its keys, so that it can be cleared alone. A browser may
 * have no room left, or let no page store anything: it then refuses every touch, and what can't be stored is forgotten.
 */
export function localTexts(mark: string) {
  const keys = () => Object.keys(localStorage).flatMap((key) => (key.startsWith(mark) ? key.slice(mark.length) : []))
  const get = (key: string): string | null => attempt(() => localStorage.getItem(mark + key), null)
  const remove = (key: string): void => attempt(() => localStorage.removeItem(mark + key), undefined)

  return {
    get,
    remove,
    /** Whether the text is stored now. The one before is gone in any case. */
    set(key: string, text: string): boolean {
      const isStored = attempt(() => {
        localStorage.setItem(mark + key, text)
        return true
      }, false)
      if (!isStored) remove(key)
      return isStored
    },
    entries: (): [key: string, text: string][] => attempt(keys, []).map((key) => [key, get(key) ?? '']),
    clear(): void {
      for (const key of attempt(keys, [])) remove(key)
    },
  }
}
