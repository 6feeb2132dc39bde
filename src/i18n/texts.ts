import type { en } from './en'
import type { Language } from './language'

/** A phone holds both languages in the app and reads each when it is first needed. */
export const textsOf = (language: Language): typeof en | undefined =>
  language === 'es' ? (require('./es') as typeof import('./es')).es : (require('./en') as typeof import('./en')).en

export const loadTexts = async (_language: Language): Promise<void> => {}
