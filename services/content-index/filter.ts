import { BrokenFilter, holds, parseExpression, type Test, type Token } from '../search/expression'
import type { SearchRecord } from './documents'

const has = (field: string, value: string): Test<SearchRecord> => {
  return (record) => holds((record as Record<string, unknown>)[field], value)
}

const OPERATORS = { '(': '(', ')': ')', AND: 'and', OR: 'or', NOT: 'not' } as const
/** Callers put names into quotes as they are, so an apostrophe ends the value only where the clause can end. */
const CLAUSE_ENDS = String.raw`(?=\s*(?:\)|AND\b|OR\b|$))`
const TOKEN = new RegExp(
  String.raw`\s*(?:(\(|\)|(?:AND|OR|NOT)\b)|(\w+)\s*:\s*(?:'(.*?)'${CLAUSE_ENDS}|"(.*?)"${CLAUSE_ENDS}|([^\s)'"][^\s)]*)))\s*`,
  'y',
)

/** `field:value`, `field:'a value'` or `field:"a value"`, joined by AND, OR, NOT and parentheses. */
export const parseFilters = (filters: string): Test<SearchRecord> => {
  if (filters.trim() === '') return () => true
  const tokens: Token<SearchRecord>[] = []
  TOKEN.lastIndex = 0
  for (let at = 0; at < filters.length; at = TOKEN.lastIndex) {
    const match = TOKEN.exec(filters)
    if (!match) throw new BrokenFilter(`filters: cannot be read from "${filters.slice(at)}" on`)
    const [, operator, field = '', single, double, bare] = match
    tokens.push(operator ? OPERATORS[operator as keyof typeof OPERATORS] : has(field, single ?? double ?? bare ?? ''))
  }
  return parseExpression(tokens)
}

export type FacetFilters = string | (string | string[])[]

const facet = (text: string): Test<SearchRecord> => {
  const colon = text.indexOf(':')
  if (colon < 1) throw new BrokenFilter(`facetFilters: "${text}" names no value`)
  return has(text.slice(0, colon).trim(), text.slice(colon + 1).trim())
}

/** All members must hold; a nested list holds when one of its members does. */
export const parseFacetFilters = (filters: FacetFilters): Test<SearchRecord> => {
  const groups = [filters].flat().map((member) => [member].flat().map(facet))
  return (record) => groups.every((group) => group.some((test) => test(record)))
}
