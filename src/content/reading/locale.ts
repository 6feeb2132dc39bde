import type { Maybe } from '@/model/records/maybe'

/** The content store keeps its texts in two locales; whatever isn't Spanish is read in English. */
export const setCorrectLocaleString = (language: Maybe<string>): 'es' | 'en-US' => (language === 'es' ? 'es' : 'en-US')
