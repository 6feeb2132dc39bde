import { ALL_ALLERGENS_FOR_RECIPES, toAllergenId } from '../allergens'

export const STEPS = [1, 2, 3] as const
export type CheckStep = (typeof STEPS)[number]

/** The first answer of each step, which stands for itself. */
export const NONE_OF_THEM = { 1: 'none', 2: 'no-reactions', 3: 'didnt-try-three-times' } as const

/** The chosen allergens of each step by their ids, or its first answer alone. */
export type CheckAnswers = Readonly<Record<CheckStep, readonly string[]>>

const ORDER = [
  'dairy',
  'egg',
  'peanut',
  'sesame',
  'soy',
  'tree nut - almond',
  'tree nut - cashew',
  'tree nut - hazelnut',
  'tree nut - walnut',
  'tree nut - pecan',
  'wheat',
  'seafood - fish',
  'seafood - shellfish',
]

/** Of the baby's profile. */
export const answersOf = (allergens: readonly string[]): CheckAnswers => ({
  1: [...new Set(allergens.map(toAllergenId))],
  2: [],
  3: [],
})

/** What a step offers: at first the allergens with a series, then those that were chosen. Without the series, all that profiles know. */
export function optionsOf(step: CheckStep, answers: CheckAnswers, series: readonly string[] | undefined): string[] {
  const none = NONE_OF_THEM[step]
  if (step > 1) return [none, ...answers[1].filter((allergen) => allergen !== NONE_OF_THEM[1])]
  const known = (series ?? Object.values(ALL_ALLERGENS_FOR_RECIPES)).map(toAllergenId)
  // In one order, or a tap meant for egg would tick dairy when the series arrive.
  return [none, ...ORDER.filter((id) => known.includes(id))]
}

/** The ticks that count: one whose row has gone with an answer before it does not. */
export const chosenIn = (step: CheckStep, answers: CheckAnswers): readonly string[] =>
  step === 1 ? answers[1] : answers[step].filter((value) => optionsOf(step, answers, undefined).includes(value))

/** "None of them" and the allergens exclude each other. */
export function withChoice(step: CheckStep, answers: CheckAnswers, values: readonly string[]): CheckAnswers {
  const none: string = NONE_OF_THEM[step]
  const wasNone = answers[step].includes(none)
  const isNone = values.includes(none) && !wasNone
  return { ...answers, [step]: isNone ? [none] : values.filter((value) => value !== none) }
}
