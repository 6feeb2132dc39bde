import { type TranslationKey, translate } from '@/i18n'
import type { FoodRecipe } from '@/model/records'
import { plainText } from '../html/withoutMarkers'

export type Fact = { label?: string; value?: string }

const typed = {
  yield: 'common.yield',
  cookingTime: 'common.cookingTime',
  ageSuggestion: 'common.ageSuggestion',
} as const satisfies Partial<Record<keyof FoodRecipe, TranslationKey>>

const fields = Object.keys(typed) as (keyof typeof typed)[]

const LINE_END = /\r?\n|<br\s*\/?>|<\/(?:p|li)>/

function readLine(line: string): Fact[] {
  const [label, value] = plainText(line)
    .split(':')
    .map((part) => part.trim())
  return label || value ? [{ label, value }] : []
}

/** How much a recipe yields, how long it takes and for whom it is. Older ones say it in a text, a line for each. */
export function factsOf(recipe: FoodRecipe): Fact[] {
  const facts = fields.flatMap((field) =>
    recipe[field] ? { label: translate(typed[field]), value: recipe[field] } : [],
  )
  return facts.length > 0 ? facts : (recipe.info?.split(LINE_END).flatMap(readLine) ?? [])
}
