/*
 * Answers a search over the catalogue's foods. searchFoods builds a document for each food, scores
 * its title and other names, drops those without a match or refused by the filter, sorts the rest
 * and cuts out one page. Parameters that make no sense throw BrokenFilter, which the routes turn
 * into a 400.
 */
import { catalogue } from '../catalogue'
import { BrokenFilter } from '../search/expression'
import { titleMatch } from '../search/match'
import type { View } from '../view'
import { type FoodDocument, foodDocument } from './documents'
import { isField, parseFilter } from './filter'

export type Parameters = Partial<Record<'q' | 'page' | 'per_page' | 'sort_by' | 'filter_by', string | number>>

type Found = { document: FoodDocument; match: number }
type Order = (a: Found, b: Found) => number

/**
 * A larger per_page is lowered to this without an error.
 */
const MOST = 250

const order = (sortBy: string, { language }: View): Order => {
  const { compare } = new Intl.Collator(language, { numeric: true, sensitivity: 'base' })
  const orders = sortBy.split(',').map((part): Order => {
    const [field = '', direction] = part.trim().split(':')
    const sign = direction === 'asc' ? 1 : -1
    // This comes before the check of the direction, so a bare _text_match is accepted and sorts
    // descending.
    if (field === '_text_match') return (a, b) => sign * (a.match - b.match)
    if (!isField(field) || (direction !== 'asc' && direction !== 'desc')) {
      throw new BrokenFilter(`Foods cannot be sorted by "${part}".`)
    }
    // A missing value sorts as 0, such as a hidden count of meals.
    const value = ({ document }: Found) => document[field] ?? 0
    return (a, b) => {
      const [one, other] = [value(a), value(b)]
      return sign * (typeof one === 'string' ? compare(one, String(other)) : Number(one) - Number(other))
    }
  })
  // Ids differ between foods, so the order is total and pages neither repeat nor lose a food.
  const ties: Order[] = [
    (a, b) => b.document.rank - a.document.rank,
    (a, b) => (a.document.id < b.document.id ? -1 : 1),
  ]
  // The first comparison that is not 0 decides; later ones are not asked.
  return (a, b) => [...orders, ...ties].reduce((result, next) => result || next(a, b), 0)
}

/**
 * An empty value counts as missing, while "abc", 1.5 and -1 are refused.
 */
const count = (value: string | number | undefined, fallback: number, name: string) => {
  const number = value === undefined || value === '' ? fallback : Number(value)
  if (!Number.isInteger(number) || number < 0) throw new BrokenFilter(`"${value}" is no use as ${name}.`)
  return number
}

export const searchFoods = (parameters: Parameters, view: View) => {
  const match = titleMatch(String(parameters.q ?? ''))
  const passes = parameters.filter_by ? parseFilter(String(parameters.filter_by)) : () => true
  // Callers start at page 0 and go on from the page answered, so 0 must count as the first.
  const page = Math.max(1, count(parameters.page, 1, 'a page'))
  const size = Math.min(MOST, count(parameters.per_page, 10, 'a page size'))

  const found = catalogue.foods
    .map((food) => ({
      document: foodDocument(food, view),
      match: match(food.title[view.language], food.otherNames?.[view.language]),
    }))
    .filter(({ document, match }) => match > 0 && passes(document))
    .sort(order(String(parameters.sort_by || '_text_match:desc'), view))
  // found counts the hits on all pages; page 3 of size 20 holds those at positions 40 to 59.
  return {
    found: found.length,
    page,
    hits: found.slice((page - 1) * size, page * size).map(({ document }) => ({ document, highlight: {} })),
  }
}
