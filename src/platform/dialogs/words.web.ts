const WORDS = {
  en: {
    copy: 'Copy',
    mail: 'E-mail',
    close: 'Close',
    refresh: 'Refresh',
    chooseDate: 'Please choose a date.',
    from: (first: string) => `The earliest possible date is ${first}.`,
    until: (last: string) => `The latest possible date is ${last}.`,
  },
  es: {
    copy: 'Copiar',
    mail: 'Correo',
    close: 'Cerrar',
    refresh: 'Actualizar',
    chooseDate: 'Elige una fecha.',
    from: (first: string) => `La primera fecha posible es el ${first}.`,
    until: (last: string) => `La última fecha posible es el ${last}.`,
  },
}

/** A phone brings these words itself; here they follow the language that the page declares. */
export const words = () => (document.documentElement.lang.startsWith('es') ? WORDS.es : WORDS.en)
