import { translate } from '@/i18n'

/** What is wrong with a note, where the short form doesn't take it. */
export const forbiddenIn = (note: string): string | undefined =>
  /[<>\\/]/.test(note) ? translate('tracker.charactersNotAllowed') : undefined
