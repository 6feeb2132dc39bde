import type { FoodToJudge } from './allergenFree'
import { allergiesOf, type BabyAllergies } from './babies'
import { possibleAllergensIn } from './foods'
import { allergensOfMeal, type MealToJudge } from './recipes'

/** Something that a parent has chosen to plan or to buy. */
export type Chosen = {
  title: string
  /** Those that it bore when it was chosen: the parent wants it in spite of them. */
  marks?: readonly string[]
} & (({ type: 'food' } & FoodToJudge) | ({ type: 'recipe' } & MealToJudge))

/** A meal of a plan or a skill, chosen. */
export const chosenMeal = ({ sys, title, allergens }: { sys: { id: string }; title: string } & MealToJudge) => ({
  id: sys.id,
  title,
  type: 'recipe' as const,
  allergens,
})

type Reactions = { avoided: BabyAllergies; suspected: BabyAllergies }

const allergensOfChosen = (item: Chosen) => (item.type === 'food' ? possibleAllergensIn(item) : allergensOfMeal(item))

/** Whether a reaction may speak against it. */
export const mayHoldAllergen = (item: Chosen): boolean => allergensOfChosen(item)?.length !== 0

/** What stands against it at this moment. A suspicion that becomes an allergy is another mark. */
export function marksOf(item: Chosen, { avoided, suspected }: Reactions): string[] {
  const allergens = allergensOfChosen(item)
  if (!allergens) return avoided.size > 0 ? ['not known'] : []
  return [...allergiesOf(allergens)].flatMap((id) => {
    if (!avoided.has(id)) return []
    return suspected.has(id) ? `suspected ${id}` : id
  })
}

/** Parts a choice into what is left of it, and what has got a mark since it was made. */
export function partChoice<Item extends Chosen>(choice: readonly Item[], reactions: Reactions) {
  const isLeft = (item: Item) => marksOf(item, reactions).every((mark) => item.marks?.includes(mark))
  return { left: choice.filter(isLeft), leftOut: choice.filter((item) => !isLeft(item)) }
}

/** The choice after a press on something. What has got a mark since isn't chosen any more: the next press takes it as it is now. */
export function afterPress<Item extends Chosen & { id: string }>(
  choice: readonly Item[],
  item: Item,
  reactions: Reactions,
): Item[] {
  const others = choice.filter(({ id }) => id !== item.id)
  const isChosen = partChoice(choice, reactions).left.some(({ id }) => id === item.id)
  return isChosen ? others : [...others, { ...item, marks: marksOf(item, reactions) }]
}
