import { ALL_ALLERGENS, type AllergenGroup, type AllergenId, mapOfAllergens } from './tables'
import { TREE_NUTS, type TreeNut, treeNutsIn } from './treeNuts'

/** The groups that a food does not contain, as the food database lists them. Absent where nothing is known of the food. */
export type AllergenFree = readonly string[] | null | undefined

const groupsIn = (allergenFree: readonly string[]): AllergenGroup[] =>
  ALL_ALLERGENS.filter((group) => !allergenFree.includes(group))

// Three questions that differ only in what a missing list means.

/** Whether a food is known to contain a common allergen. Neither a missing nor an empty list tells anything. */
export const isFoodAllergen = (allergenFree: AllergenFree): boolean =>
  Boolean(allergenFree?.length) && groupsIn(allergenFree ?? []).length > 0

/** The same where an empty list counts: the food is free of nothing. Only a missing list tells nothing. */
export const containsAllergen = (allergenFree: AllergenFree): boolean =>
  Boolean(allergenFree) && groupsIn(allergenFree ?? []).length > 0

/** A food of which nothing is known may contain anything: better one warning too many. */
export const mayContainAllergen = (allergenFree: AllergenFree): boolean => groupsIn(allergenFree ?? []).length > 0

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

type Contained = AllergenId | TreeNut

/** What a food of the database contains, its nuts as `nutsOf` reads them. */
const allergensIn = <Nut extends Contained>(
  allergenFree: AllergenFree,
  nutsOf: () => readonly Nut[],
): (Exclude<AllergenId, TreeNut> | Nut)[] =>
  allergenFree?.length
    ? groupsIn(allergenFree).flatMap((group): (Exclude<AllergenId, TreeNut> | Nut)[] =>
        group === 'nut' ? [...nutsOf()] : [idOfGroup[group]],
      )
    : []

const shownNuts = mapOfAllergens.flatMap(({ id }) =>
  TREE_NUTS.some((nut) => nut === id) ? (id as AllergenId & TreeNut) : [],
)

export function mapNutAllergenToSpecificType(title: string | undefined): (AllergenId & TreeNut)[] {
  const named: readonly string[] = treeNutsIn(title)
  return shownNuts.filter((id) => named.includes(id))
}

/**
 * The allergens that a food is known to contain, as far as the app shows them. "Mixed nuts" names none; neither does a
 * food that the parent typed in.
 */
export const getAllergensFromFood = (
  allergenFree: AllergenFree,
  title: string | undefined,
  isCustom?: boolean,
): AllergenId[] => (isCustom ? [] : allergensIn(allergenFree, () => mapNutAllergenToSpecificType(title)))

export type FoodToJudge = { title?: string; isCustom?: boolean; attributes?: { allergens?: AllergenFree } }

/** What a baby may react to in a food: nuts without a name can be any tree nut. */
export const possibleAllergensIn = ({ attributes, title, isCustom }: FoodToJudge): Contained[] => {
  if (isCustom) return []
  const named = treeNutsIn(title)
  return allergensIn(attributes?.allergens, () => (named.length > 0 ? named : TREE_NUTS))
}

/**
 * Whether the baby has been introduced to all that is in a food. For nuts without a name it is enough to know one.
 * `progress` holds how far each allergen is, by its id.
 */
export function isIntroduced(food: FoodToJudge, progress: Readonly<Record<string, string>>): boolean {
  const contained = possibleAllergensIn(food)
  const isDone = (id: Contained) => progress[id] === 'done'
  const isUnnamedNut = (id: Contained) => treeNutsIn(food.title).length === 0 && TREE_NUTS.some((nut) => nut === id)
  const knowsSomeNut = contained.some((id) => isUnnamedNut(id) && isDone(id))
  return contained.length > 0 && contained.every((id) => (isUnnamedNut(id) ? knowsSomeNut : isDone(id)))
}

/**
 * What is reported after a reaction to a food. Which of the nuts without a name it was is for a doctor to find out: each of
 * them stays reported until the parent takes up that one again.
 */
export const allergensToReport = possibleAllergensIn
