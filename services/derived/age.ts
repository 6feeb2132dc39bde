import type { Recipe } from '../catalogue'
import type { Baby } from '../state/types'

const MONTH_MS = 2_630_016_000
const FIRST_MEALS = 6

export const monthsOf = (age: Recipe['age']) => Number.parseInt(age, 10) * (age.includes('years') ? 12 : 1)

/** No meal is proposed to a baby that is too young for it. Without a birth date the parent has to judge. */
export const suits = ({ age }: Recipe, { dob }: Baby, now: Date): boolean => {
  const born = Date.parse(dob)
  return Number.isNaN(born) || monthsOf(age) <= Math.max(FIRST_MEALS, (now.getTime() - born) / MONTH_MS)
}
