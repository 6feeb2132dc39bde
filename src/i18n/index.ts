export { getAgePhrase, getFormattedDate, getMonthsPhrase, isISODate } from './dates'
export { i18n, type Language, useLanguage } from './language'
export { type TranslationKey, type TranslationValues, translate, translateMaybe } from './translate'
