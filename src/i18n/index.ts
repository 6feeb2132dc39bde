export { getAgePhrase, getFormattedDate, getLogDay, getLongDate, getMonthsPhrase, isISODate } from './dates'
export { i18n, type Language, useLanguage } from './language'
export { spanishCalendar } from './spanishCalendar'
export { type TranslationKey, translate, translateMaybe } from './translate'
