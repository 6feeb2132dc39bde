import type { Language, TranslationKey } from '@/i18n'

/** Milliseconds that typing rests before its results take the page. */
export const SEARCH_DEBOUNCE_INTERVAL = 1000

export const POPULAR_SEARCHES: Record<Language, readonly string[]> = {
  en: [
    'Egg',
    'Strawberry',
    'Egg strips',
    'Coconut granola',
    'Baby feeding schedules',
    "Baby won't touch food",
    'Baby spitting food out',
  ],
  es: [
    'Huevo',
    'Fresa',
    'Tostadas de huevo',
    'Granola de coco',
    'Horarios de alimentación',
    'El bebé no quiere comer',
    'El bebé vomita',
  ],
}

const offered = new Set(Object.values(POPULAR_SEARCHES).flat())
const PLAIN = /^[a-zA-ZáéíóúüñÁÉÍÓÚÜÑ0-9\s]*$/

/** What is wrong with a term; nothing with an empty one, which isn't searched for either. */
export function problemWith(term: string): TranslationKey | undefined {
  if (term && !term.trim()) return 'explore.searchNotEmpty'
  return PLAIN.test(term) || offered.has(term) ? undefined : 'explore.searchInvalidCharacters'
}

export const isSearchable = (term: string): boolean => term !== '' && !problemWith(term)
