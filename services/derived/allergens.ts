import { type Food, foodById, type Group, type Recipe, serieById } from '../catalogue'
import { GROUPS } from '../catalogue/types'
import type { Baby } from '../state/types'
import { skillStates } from './skills'

/** Allergens in the order in which they are shown; the last ones are known but not listed. */
const ALLERGEN_GROUPS: Record<string, Group | null> = {
  egg: 'egg',
  dairy: 'dairy',
  peanut: 'peanut',
  'seafood - fish': 'fish',
  wheat: 'gluten',
  'tree nut - almond': 'nut',
  sesame: 'sesame',
  soy: 'soy',
  'tree nut - cashew': 'nut',
  'tree nut - walnut': 'nut',
  'tree nut - pecan': 'nut',
  'tree nut - hazelnut': 'nut',
  'tree nut - pistachio': 'nut',
  'seafood - shellfish': 'shellfish',
  'tree nut - brazil nut': 'nut',
  'tree nut - macadamia': 'nut',
  'tree nut - pine nut': 'nut',
  coconut: null,
  'fpies trigger': null,
}
const SHOWN = Object.keys(ALLERGEN_GROUPS).slice(0, 14)

/** The app and the editors write names in several ways ("Tree nut- pecan"). */
export const allergenId = (name: string): string =>
  name
    .trim()
    .toLowerCase()
    .replace(/\s*-\s*/, ' - ')

export const isAllergen = (id: string) => Object.hasOwn(ALLERGEN_GROUPS, id)

/** Also for a profile that names a whole group ("nut"). */
const groupOf = (id: string): Group | null => ALLERGEN_GROUPS[id] ?? GROUPS.find((group) => group === id) ?? null

/** By the groups that the food is free of; which tree nut it is only its title tells. */
export const foodContains = ({ allergenFree = [], title }: Food, id: string): boolean => {
  const group = groupOf(id)
  if (!group || allergenFree.length === 0 || allergenFree.includes(group)) return false
  const nut = id.split('tree nut - ')[1]
  return !nut || title.en.toLowerCase().includes(nut)
}

export const recipeContains = ({ allergens, foods }: Recipe, id: string): boolean =>
  allergens.some((name) => allergenId(name) === id) ||
  foods.some((foodId) => {
    const food = foodById.get(foodId)
    return food !== undefined && foodContains(food, id)
  })

export const containsAnyAllergen = (food: Food) =>
  Boolean(food.allergenFree?.length) && GROUPS.some((group) => !food.allergenFree?.includes(group))

export type AllergenStatus = 'done' | 'reported' | 'in-progress' | 'not-started'

/** How far the running series of the allergen has come, in a skill or in the older chapter. */
const seriesStatus = (baby: Baby, id: string): AllergenStatus => {
  const introduces = (serie: string) => allergenId(serieById.get(serie)?.allergen ?? '') === id
  const isDone = skillStates(baby)
    .flatMap(({ series }) => series)
    .some((serie) => introduces(serie.id) && serie.status === 'completed')
  return isDone ? 'done' : 'in-progress'
}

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
  baby.allergens.map(allergenId).filter((id) => groupOf(id) !== null && !Object.hasOwn(baby.allergenStatus, id))

export const allergies = (baby: Baby): string[] => [
  ...new Set([...reportedAllergens(baby), ...declaredAllergies(baby)]),
]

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
  const others = Object.keys(progress).filter((id) => !SHOWN.includes(id))
  return [...SHOWN, ...others].map((name) => ({
    name,
    status: progress[name] ?? (declared.includes(name) ? 'allergic' : 'not-started'),
  }))
}
