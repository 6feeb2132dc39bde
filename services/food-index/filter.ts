/*
 * Turns the text of a filter into a test for one food document. parseFilter reads it from left to
 * right into operators and small tests, and leaves precedence and parentheses to parseExpression.
 * Text that cannot be read or names an unknown field throws BrokenFilter.
 */
import { BrokenFilter, holds, parseExpression, type Test, type Token } from '../search/expression'
import type { FoodDocument } from './documents'

const FIELDS: Record<keyof FoodDocument, true> = {
  id: true,
  objectID: true,
  title: true,
  slug: true,
  foodType: true,
  allergenFree: true,
  nutritionRating: true,
  prepTime: true,
  poopFriendly: true,
  ironRich: true,
  eaterExperience: true,
  content: true,
  createdAt: true,
  relatedRecipesCount: true,
  rank: true,
  contentType: true,
  featureImage: true,
}

/**
 * Own keys only, so inherited names such as "toString" are no fields.
 */
export const isField = (name: string): name is keyof FoodDocument => Object.hasOwn(FIELDS, name)

const OPERATORS = { '(': '(', ')': ')', '&&': 'and', '||': 'or' } as const
/**
 * A plain value may hold spaces and runs up to the next &&, || or closing parenthesis; backticks
 * let it contain those too.
 */
const TOKEN = /\s*(?:(\(|\)|&&|\|\|)|(\w+)\s*:\s*(?:\[([^\]]*)\]|>\s*(-?[\d.]+)|(`[^`]*`|(?:(?!&&|\|\||\)).)+)))\s*/y

const unquoted = (value: string) => value.trim().replace(/^`(.*)`$/, '$1')

/**
 * Commas inside backticks do not split: [`snack, dry`] has one member.
 */
const members = (list: string) => (list.match(/`[^`]*`|[^,]+/g) ?? []).map(unquoted).filter((value) => value !== '')

/** `field:value`, `field:[one,other]` and `field:>0`, joined by `&&`, `||` and parentheses. */
export const parseFilter = (filter: string): Test<FoodDocument> => {
  const tokens: Token<FoodDocument>[] = []
  // The sticky pattern is shared between calls, and one that threw midway leaves its position
  // behind.
  TOKEN.lastIndex = 0
  for (let at = 0; at < filter.length; at = TOKEN.lastIndex) {
    const match = TOKEN.exec(filter)
    if (!match) throw new BrokenFilter(`The filter cannot be read from "${filter.slice(at)}" on.`)
    const [, operator, field, list, above, value] = match
    if (operator) {
      tokens.push(OPERATORS[operator as keyof typeof OPERATORS])
      continue
    }
    if (!field || !isField(field)) throw new BrokenFilter(`There is no field "${field}" to filter by.`)
    // A missing field becomes NaN, which is above no number, so such a food fails.
    if (above !== undefined) tokens.push((food) => Number(food[field]) > Number(above))
    else {
      const wanted = list === undefined ? [unquoted(value ?? '')] : members(list)
      tokens.push((food) => wanted.some((one) => holds(food[field], one)))
    }
  }
  return parseExpression(tokens)
}
