import { catalogue, foodById, serieById } from '.'
import { type Food, GROUPS, type Group, type Recipe } from './types'

/** Allergens by id, in the order in which they are shown; the last ones are known but not listed. */
const ALLERGENS: Record<string, Group | null> = {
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
const IDS = Object.keys(ALLERGENS)
export const SHOWN_ALLERGENS = IDS.slice(0, 14)

/** The app and the editors write names in several ways ("Tree nut- pecan"). */
export const allergenId = (name: string): string =>
  name
    .trim()
    .toLowerCase()
    .replace(/\s*-\s*/, ' - ')

export const isAllergen = (id: string) => Object.hasOwn(ALLERGENS, id)

/** Also for a profile that names a whole group ("nut"). */
export const groupOf = (id: string): Group | null => ALLERGENS[id] ?? GROUPS.find((group) => group === id) ?? null

/** No list of groups tells these, so the foods are named. */
const FOODS_WITHOUT_GROUP: Record<string, RegExp> = { coconut: /coconut/, 'fpies trigger': /^(rice|oat)$/ }

const nutIn = (id: string) => id.split('tree nut - ')[1]
const NUTS = IDS.flatMap((id) => nutIn(id) ?? [])

/**
 * By the groups that the food is free of; which tree nut it is only its title tells. Nobody knows what is in a mix
 * that names none, so it counts as every one of them.
 */
export const foodContains = ({ allergenFree = [], title }: Food, id: string): boolean => {
  const name = title.en.toLowerCase()
  const group = groupOf(id)
  if (!group) return FOODS_WITHOUT_GROUP[id]?.test(name) ?? false
  if (allergenFree.length === 0 || allergenFree.includes(group)) return false
  const nut = nutIn(id)
  return !nut || name.includes(nut) || !NUTS.some((other) => name.includes(other))
}

/** A group stands for all of its allergens. */
export const covers = (id: string, allergen: string): boolean => id === allergen || id === groupOf(allergen)

/** By what the editors wrote and by the foods. */
export const recipeContains = ({ allergens, foods }: Recipe, id: string): boolean =>
  allergens.some((name) => covers(id, allergenId(name))) ||
  foods.some((foodId) => {
    const food = foodById.get(foodId)
    return food !== undefined && foodContains(food, id)
  })

/** Only allergens with a group are introduced step by step; the others are mere remarks on a recipe. */
const INTRODUCED = IDS.filter((id) => ALLERGENS[id])

const allergensIn = <T extends { id: string }>(entries: T[], contains: (entry: T, allergen: string) => boolean) => {
  const found = new Map(entries.map((entry) => [entry.id, INTRODUCED.filter((id) => contains(entry, id))]))
  return (id: string): readonly string[] => found.get(id) ?? []
}
export const allergensOfFood = allergensIn(catalogue.foods, foodContains)
export const allergensOfRecipe = allergensIn(catalogue.recipes, recipeContains)

export const allergenOfSerie = (serieId: string): string => allergenId(serieById.get(serieId)?.allergen ?? '')
