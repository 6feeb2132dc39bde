import type { en } from './en'
import type { Language } from './language'

const sources = {
  en: async () => (await import('./en')).en,
  es: async () => (await import('./es')).es,
}

const loaded: { [language in Language]?: typeof en } = {}

/** Nothing before they are loaded. */
export const textsOf = (language: Language): typeof en | undefined => loaded[language]

/** No page needs both languages before its first screen. */
export async function loadTexts(language: Language): Promise<void> {
  loaded[language] ??= await sources[language]()
}
