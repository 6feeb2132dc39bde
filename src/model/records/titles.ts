import { type TranslationKey, translate } from '@/i18n'

/** A record without a title stays, under a plain name: buttons would have no words without one. */
const titled = (plain: TranslationKey) => (title: unknown) => (title || translate(plain)) as string

export const foodTitle = titled('tastara.tracker.food')
export const mealTitle = titled('tastara.tracker.meal')
export const readingTitle = titled('library.contentTypes.reading')
