/** A phone's own dialogs follow the phone's language. */
export const declareLanguage = (_language: string): void => {}
