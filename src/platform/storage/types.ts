/** Synchronous store for small values that a screen needs before its first drawing. */
export type FastStorage = {
  getString(key: string): string | undefined
  saveString(key: string, text: string): void
  load(key: string): Promise<unknown>
  save(key: string, value: unknown): void
  remove(key: string): void
  clear(): void
  /** The same as `clear`. */
  clearAll(): void
}

/** Asynchronous store of texts. */
export type TextStorage = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
  clear(): Promise<void>
}

export type ListedStorage = TextStorage & {
  /** Every key that begins so, with its text. */
  entries(start: string): Promise<[key: string, text: string][]>
}

export const parse = (text: string | null | undefined): unknown => {
  if (!text) return null
  try {
    return JSON.parse(text)
  } catch {
    // A value cut short by a crash reads as absent.
    return null
  }
}
