import { ALL_ALLERGENS, type AllergenGroup } from '@/core/constants'
import { type AllergenId, mapOfAllergens } from './tables'

type AllergenFree = readonly string[] | null | undefined

/** Whether a food contains any common allergen. Without a list nothing is known, and no mark is shown. */
export const isFoodAllergen = (allergenFree: AllergenFree): boolean =>
  Boolean(allergenFree?.length) && ALL_ALLERGENS.some((group) => !allergenFree?.includes(group))

/** A food's page and its list name tree nuts only by title, which is written in the parent's language. */
const NUTS_IN_TITLES = {
  'tree nut - almond': /almond|almendra/,
  'tree nut - cashew': /cashew|anacardo|maranon|caju|nue(z|ces) de la india/,
  'tree nut - walnut':
    /walnut|\bnue(z|ces)\b(?! (pecan|moscada|mixta|surtida|variada|de (la india|brasil|macadamia|caju)))/,
  'tree nut - pecan': /pecan/,
  'tree nut - hazelnut': /hazelnut|avellana/,
  'tree nut - pistachio': /pistach/,
} as const satisfies Partial<Record<AllergenId, RegExp>>

const withoutAccents = (text: string) => text.normalize('NFD').replace(/\p{Diacritic}/gu, '')

type TreeNut = keyof typeof NUTS_IN_TITLES
const treeNuts = mapOfAllergens.map(({ id }) => id).filter((id): id is TreeNut => id in NUTS_IN_TITLES)

export function mapNutAllergenToSpecificType(title: string | undefined): AllergenId[] {
  const words = withoutAccents((title ?? '').toLowerCase())
  return treeNuts.filter((id) => NUTS_IN_TITLES[id].test(words))
}

const idOfGroup = {
  soy: 'soy',
  peanut: 'peanut',
  shellfish: 'seafood - shellfish',
  egg: 'egg',
  gluten: 'wheat',
  dairy: 'dairy',
  sesame: 'sesame',
  fish: 'seafood - fish',
} as const satisfies Record<Exclude<AllergenGroup, 'nut'>, AllergenId>

/** The allergens that a food contains. One that the parent wrote in, or one without a list, names none. */
export function getAllergensFromFood(
  allergenFree: AllergenFree,
  title: string | undefined,
  isCustom?: boolean,
): AllergenId[] {
  if (isCustom || !allergenFree?.length) return []
  return ALL_ALLERGENS.filter((group) => !allergenFree.includes(group)).flatMap((group) =>
    group === 'nut' ? mapNutAllergenToSpecificType(title) : idOfGroup[group],
  )
}
