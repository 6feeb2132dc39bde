import { useSyncExternalStore } from 'react'

export type Language = 'en' | 'es'

let locale: Language = 'en'
const listeners = new Set<() => void>()

/** The language of every lookup. Setting it re-renders the components that call `useLanguage`. */
export const i18n = {
  get locale(): Language {
    return locale
  },
  set locale(next: Language) {
    if (next === locale) return
    locale = next
    for (const listener of listeners) listener()
  },
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

const getLocale = () => locale

/** The language in force. A component that shows translated texts calls it to follow a change at once. */
export function useLanguage(): Language {
  return useSyncExternalStore(subscribe, getLocale, getLocale)
}
