import type { Maybe } from '../records/maybe'
import { type AllergenFree, type FoodToJudge, groupsIn } from './allergenFree'
import { type AllergenGroup, type AllergenId, mapOfAllergens } from './tables'
import { TREE_NUTS, type TreeNut, treeNutsIn } from './treeNuts'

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
const allergensIn = <Nut extends Contained | 'nut'>(
  food: FoodToJudge,
  nutsOf: () => readonly Nut[],
): (Exclude<AllergenId, TreeNut> | Nut)[] =>
  groupsIn(food).flatMap((group): (Exclude<AllergenId, TreeNut> | Nut)[] =>
    group === 'nut' ? [...nutsOf()] : [idOfGroup[group]],
  )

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
  allergens: Maybe<AllergenFree>,
  title: string | undefined,
  isCustom?: boolean,
): AllergenId[] => (isCustom ? [] : allergensIn({ allergens }, () => mapNutAllergenToSpecificType(title)))

/** What a baby may react to in a food: nuts without a name can be any tree nut. */
export const possibleAllergensIn = (food: FoodToJudge): Contained[] => {
  if (food.isCustom) return []
  const named = treeNutsIn(food.title)
  return allergensIn(food, () => (named.length > 0 ? named : TREE_NUTS))
}

/** The same as an editor would note it. */
export const getNamedAllergens = (food: FoodToJudge): (Contained | 'nut')[] => {
  const named = treeNutsIn(food.title)
  return allergensIn(food, () => (named.length > 0 ? named : ['nut' as const]))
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
