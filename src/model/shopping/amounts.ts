import { translate } from '@/i18n'

/** What things are bought by, in the order offered. A line holds the text of its unit, in the language of the parent. */
export const COMMON_UNITS = ['unit', 'cup', 'piece', 'tbsp', 'tsp', 'oz', 'lb', 'g', 'kg', 'ml', 'l'] as const
type Unit = (typeof COMMON_UNITS)[number] | 'cups' | 'pieces'

export const textOfUnit = (unit: Unit): string => translate(`tastara.shoppingListQuantities.units.${unit}`)

/** What a text begins with: "2 cups" is 2. */
function leadingNumber(text: string | undefined): number | undefined {
  const number = Number.parseFloat(text ?? '')
  return Number.isFinite(number) ? number : undefined
}

/** How much a parent typed, as far as it decides between "cup" and "cups". */
export function parseQuantityForPlural(text: string): number {
  const typed = text.trim()
  const [, whole, part, parts] = /^(\d+)\s+(\d+)\/(\d+)$/.exec(typed) ?? []
  if (Number(parts)) return Number(whole) + Number(part) / Number(parts)
  const [over, under] = typed.split('/').map(leadingNumber)
  return over && under ? over / under : (leadingNumber(typed) ?? 1)
}

const CLOSE = 0.01
const COMMON_FRACTIONS = [
  [0.125, '1/8'],
  [0.25, '1/4'],
  [0.333, '1/3'],
  [0.5, '1/2'],
  [0.666, '2/3'],
  [0.75, '3/4'],
] as const

const commonDivisor = (one: number, other: number): number => (other === 0 ? one : commonDivisor(other, one % other))

/** "0.5" as a cook writes it: "1/2". What is no simple fraction stays as it is. */
export function convertDecimalToFraction(text: string): string {
  const written = text.trim()
  const number = Number(written)
  // "1.5 kg" and "0.5-1" would lose their end.
  if (!Number.isFinite(number) || Number.isInteger(number)) return written
  const common = COMMON_FRACTIONS.find(([value]) => Math.abs(value - number) < CLOSE)
  if (common) return common[1]
  for (let under = 2; under <= 16; under += 1) {
    const over = Math.round(number * under)
    if (Math.abs(over / under - number) >= CLOSE) continue
    const divisor = commonDivisor(over, under)
    return under === divisor ? `${over / divisor}` : `${over / divisor}/${under / divisor}`
  }
  return written
}

/** The amount in a text that may name the thing as well: "1 cup" of "1 cup Spinach". */
export function extractQuantityUnit(lineUnit: string, title: string): string {
  const at = title ? lineUnit.toLowerCase().lastIndexOf(title.toLowerCase()) : -1
  if (at < 0) return lineUnit
  const isAtEnd = at + title.length === lineUnit.length
  const start = isAtEnd ? at : lineUnit.toLowerCase().indexOf(title.toLowerCase())
  const around = [lineUnit.slice(0, start), lineUnit.slice(start + title.length)]
  return (
    around
      .map((part) => part.trim())
      .join(' ')
      .trim() || lineUnit
  )
}

/** The unit in the form that goes with the amount. Only cups and pieces have two. */
export function getUnitDisplayText(unit: string, quantity: number): string {
  if (unit === textOfUnit('cup')) return textOfUnit(quantity > 1 ? 'cups' : 'cup')
  if (unit === textOfUnit('piece')) return textOfUnit(quantity > 1 ? 'pieces' : 'piece')
  return unit
}

/** How much of a line is to be bought, as the list shows it. */
export function amountOfLine({ lineUnit, title }: { lineUnit?: string; title: string }): string {
  if (!lineUnit || lineUnit === 'serving') return `1 ${textOfUnit('piece')}`
  const amount = extractQuantityUnit(lineUnit, title)
  const [quantity = '', ...unit] = amount.split(' ')
  return unit.length > 0 ? [convertDecimalToFraction(quantity), ...unit].join(' ') : amount
}

/** The same for an amount that the parent has typed. */
export const lineUnitOf = (quantity: string, unit: string): string =>
  `${convertDecimalToFraction(quantity)} ${getUnitDisplayText(unit, parseQuantityForPlural(quantity))}`
