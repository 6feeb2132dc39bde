import type { Localized } from '../types'

/** One form and several; a text without the bar has only one form. */
const UNITS = {
  unit: { en: 'unit', es: 'unidad' },
  cup: { en: 'cup|cups', es: 'taza|tazas' },
  piece: { en: 'piece|pieces', es: 'pieza|piezas' },
  tbsp: { en: 'tbsp', es: 'cucharada|cucharadas' },
  tsp: { en: 'tsp', es: 'cucharadita|cucharaditas' },
  oz: { en: 'oz', es: 'onza' },
  lb: { en: 'lb', es: 'libra' },
  g: { en: 'g', es: 'g' },
} satisfies Record<string, Localized>
export type Unit = keyof typeof UNITS

const FRACTIONS: Record<string, string> = { '.25': '1/4', '.33': '1/3', '.5': '1/2', '.67': '2/3', '.75': '3/4' }

const form = (forms: string, amount: number) => {
  const [one = '', several = one] = forms.split('|')
  return amount > 1 ? several : one
}

const inBoth = (write: (language: 'en' | 'es') => string): Localized => ({ en: write('en'), es: write('es') })

export const unitName = (unit: Unit) => inBoth((language) => form(UNITS[unit][language], 1))

/** "1.5 cups", as shopping lines hold it. */
export const amountOf = (amount: number, unit: Unit) =>
  inBoth((language) => `${amount} ${form(UNITS[unit][language], amount)}`)

/** "1 1/2 cups ", as a cook reads it; things that are counted go without a unit. */
export const measure = (amount: number, unit: Unit) => {
  const [whole, part] = String(amount).split('.')
  const number = part ? `${whole === '0' ? '' : `${whole} `}${FRACTIONS[`.${part}`] ?? `.${part}`}` : whole
  return inBoth((language) => {
    if (unit === 'piece') return `${number} `
    return `${number} ${form(UNITS[unit][language], amount)} ${language === 'es' ? 'de ' : ''}`
  })
}

/** A unit as anybody wrote it, in the other language and in the form that the amount asks for. */
export const unitIn = (language: 'en' | 'es', word: string, amount: number): string => {
  const unit = Object.values(UNITS).find(({ en, es }) => `${en}|${es}`.split('|').includes(word))
  return unit ? form(unit[language], amount) : word
}
