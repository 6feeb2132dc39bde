/** Several stores share the browser's local storage; each marks its keys, so that it can be cleared alone. */
export const localTexts = (mark: string) => ({
  get: (key: string): string | null => localStorage.getItem(mark + key),
  set: (key: string, text: string): void => localStorage.setItem(mark + key, text),
  remove: (key: string): void => localStorage.removeItem(mark + key),
  clear(): void {
    for (const key of Object.keys(localStorage)) if (key.startsWith(mark)) localStorage.removeItem(key)
  },
})
