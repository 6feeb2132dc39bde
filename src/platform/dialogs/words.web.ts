const WORDS = {
  en: { copy: 'Copy', mail: 'E-mail', close: 'Close', refresh: 'Refresh' },
  es: { copy: 'Copiar', mail: 'Correo', close: 'Cerrar', refresh: 'Actualizar' },
}

/** A phone brings these words itself; here they follow the language that the page declares. */
export const words = () => (document.documentElement.lang.startsWith('es') ? WORDS.es : WORDS.en)
