import { useSyncExternalStore } from 'react'
import { watched } from '@/platform/watched'

const LANGUAGES = ['en', 'es'] as const

export type Language = (typeof LANGUAGES)[number]

export const isLanguage = (value: unknown): value is Language => (LANGUAGES as readonly unknown[]).includes(value)

const locale = watched<Language>('en')

/** The language of every lookup. Setting it re-renders the components that call `useLanguage`. */
export const i18n = {
  get locale(): Language {
    return locale.get()
  },
  set locale(next: Language) {
    if (next !== locale.get()) locale.set(next)
  },
}

/** The language in force. A component that shows translated texts calls it to follow a change at once. */
export function useLanguage(): Language {
  return useSyncExternalStore(locale.subscribe, locale.get)
}
