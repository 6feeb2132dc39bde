import { translate } from '@/i18n'
import type { ParsedRecipeQuery } from './query'

/** From the oldest down: a recipe suits every age from its own on. */
const AGES = [
  ['4 years', '4', 'common.years'],
  ['3 years', '3', 'common.years'],
  ['24 months', '24', 'common.months'],
  ['18 months', '18', 'common.months'],
  ['12 months', '12', 'common.months'],
  ['9 months', '9', 'common.months'],
  ['6 months', '6', 'common.months'],
] as const

const LEVELS = ['easy', 'moderate', 'ambitious'] as const

/** Double quotes hold together a value with an apostrophe. */
const quoted = (value: string) => (value.includes("'") ? `"${value.replaceAll('"', '\\"')}"` : `'${value}'`)

// The index holds ages and levels in its own language, so they are looked for in the words of the app's texts.
function ages(age: string): string[] {
  const oldest = AGES.findIndex(([value]) => value === age)
  return AGES.slice(Math.max(oldest, 0)).map(([, number, unit]) => `age: '${number} ${translate(unit)} +'`)
}

const levels = (level: string) => {
  const chosen = LEVELS.filter((one) => one === level)
  return (chosen.length > 0 ? chosen : LEVELS).map(
    (one) => `skillLevel: ${translate(`filters.options.skillLevel.${one}`)}`,
  )
}

const each = (field: string, values: readonly string[]) => values.map((value) => `${field}:${quoted(value)}`)

/** The filter expression of a recipe search; empty when nothing is filtered. */
export function buildRecipeAlgoliaQuery({
  age,
  skill_level,
  meal = [],
  diet_type = [],
  category = [],
  ex_allergens = [],
}: ParsedRecipeQuery = {}): string {
  const clauses = [
    { terms: age ? ages(age) : [], joinedBy: ' OR ' },
    { terms: skill_level ? levels(skill_level) : [], joinedBy: ' OR ' },
    { terms: each('mealFilters', meal), joinedBy: ' OR ' },
    { terms: each('dietary', diet_type), joinedBy: ' AND ' },
    { terms: each('recipeCategories', category), joinedBy: ' OR ' },
    { terms: each(' NOT allergens', ex_allergens), joinedBy: ' AND ' },
  ]
  return clauses
    .filter(({ terms }) => terms.length > 0)
    .map(({ terms, joinedBy }) => `( ${terms.join(joinedBy)} )`)
    .join(' AND ')
}
