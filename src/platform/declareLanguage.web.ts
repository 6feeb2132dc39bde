/** Screen readers, hyphenation and the browser's own dialogs go by what the page declares. */
export const declareLanguage = (language: string): void => {
  document.documentElement.lang = language
}
