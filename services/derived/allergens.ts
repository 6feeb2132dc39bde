import { foodById, type Group, recipeById } from '../catalogue'
import {
  allergenId,
  allergenOfSerie,
  allergensOfFood,
  allergensOfRecipe,
  covers,
  foodContains,
  groupOf,
  recipeContains,
  SHOWN_ALLERGENS,
} from '../catalogue/allergens'
import { GROUPS } from '../catalogue/types'
import type { Baby } from '../state/types'
import { skillStates } from './skills'
import { triedFoods } from './tried'

export type AllergenStatus = 'done' | 'reported' | 'in-progress' | 'not-started'

export const hasEaten = (baby: Baby, allergen: string): boolean =>
  triedFoods(baby).some((id) => allergensOfFood(id).includes(allergen))

/** How far the running series of the allergen has come. In the older chapter it runs until it is done. */
const isSeriesCooked = (baby: Baby, allergen: string): boolean =>
  skillStates(baby).some(
    ({ stored, series }) =>
      stored.active && series.some(({ id, status }) => allergenOfSerie(id) === allergen && status === 'completed'),
  )

const seriesStatus = (baby: Baby, allergen: string): AllergenStatus =>
  isSeriesCooked(baby, allergen) && hasEaten(baby, allergen) ? 'done' : 'in-progress'

/** Every allergen that has a status of its own, in the order in which they got one. */
export const allergensProgress = (baby: Baby): Record<string, AllergenStatus> =>
  Object.fromEntries(
    Object.entries(baby.allergenStatus).map(([id, status]) => [
      id,
      status === 'series' ? seriesStatus(baby, id) : status,
    ]),
  )

export const reportedAllergens = (baby: Baby): string[] =>
  Object.keys(baby.allergenStatus).filter((id) => baby.allergenStatus[id] === 'reported')

/** Declared in the profile and never introduced since: a status of its own ends the declaration. */
const declaredAllergies = (baby: Baby): string[] =>
  baby.allergens.map(allergenId).filter((id) => id !== 'none' && !Object.hasOwn(baby.allergenStatus, id))

export const allergies = (baby: Baby): string[] => [
  ...new Set([...reportedAllergens(baby), ...declaredAllergies(baby)]),
]

/** Foods, meals and series with an allergen that the baby is allergic to. */
export const allergicTo = (baby: Baby) => {
  const avoided = allergies(baby)
  return {
    food: (id: string): boolean => {
      const food = foodById.get(id)
      return food !== undefined && avoided.some((allergen) => foodContains(food, allergen))
    },
    recipe: (id: string): boolean => {
      const recipe = recipeById.get(id)
      return recipe !== undefined && avoided.some((allergen) => recipeContains(recipe, allergen))
    },
    serie: (id: string): boolean => avoided.some((allergen) => covers(allergen, allergenOfSerie(id))),
  }
}

/**
 * Whether a meal may be proposed: it holds nothing that the baby is allergic to, and of the other allergens only those
 * it knows, or the ones just being introduced.
 */
export const mayPropose = (baby: Baby, beingIntroduced: string[] = []) => {
  const isAllergic = allergicTo(baby)
  const progress = allergensProgress(baby)
  return (id: string): boolean => {
    const isKnown = (allergen: string) => progress[allergen] === 'done' || beingIntroduced.includes(allergen)
    return !isAllergic.recipe(id) && allergensOfRecipe(id).every(isKnown)
  }
}

export const allergyGroups = (baby: Baby): Group[] => {
  const groups = new Set(allergies(baby).map(groupOf))
  return GROUPS.filter((group) => groups.has(group))
}

/** The groups, or "none" when the parent said so. */
export const babyAllergies = (baby: Baby): string[] => {
  const groups = allergyGroups(baby)
  const saidNone = baby.allergens.some((name) => name.toLowerCase() === 'none')
  return groups.length === 0 && saidNone ? ['none'] : groups
}

export const shownAllergens = (baby: Baby): { name: string; status: AllergenStatus | 'allergic' }[] => {
  const progress = allergensProgress(baby)
  const declared = declaredAllergies(baby)
  const others = Object.keys(progress).filter((id) => !SHOWN_ALLERGENS.includes(id))
  return [...SHOWN_ALLERGENS, ...others].map((name) => ({
    name,
    status: progress[name] ?? (declared.includes(name) ? 'allergic' : 'not-started'),
  }))
}
