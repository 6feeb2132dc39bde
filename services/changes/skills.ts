/*
 * Keeps the foods, recipes and series of a stored skill in step with each other and with the
 * allergen status. Building finds or creates the skill, reopens it, swaps its open series and then
 * adds what was chosen. Removing filters the items, detaches series left without meals and clears
 * the plan. Both change the baby in place.
 */
import { recipeById, serieById } from '../catalogue'
import { eatenBy } from '../derived/eaten'
import { skillState } from '../derived/skills'
import type { Baby, Occasion, SkillItem, StoredSkill } from '../state/types'
import { beginAllergen, detachSerie, keepItems, mealsOf, removeFromPlan } from './allergens'

type Chosen = { id: string; isFromSkill: boolean }
export type Selection = { skillId: string; foods: Chosen[]; recipes: Chosen[]; serieId?: string }

const openSeriesOf = (skill: StoredSkill, baby: Baby): string[] =>
  (skillState(skill, eatenBy(baby))?.series ?? []).filter(({ status }) => status !== 'completed').map(({ id }) => id)

/** Adds to the skill and never removes: whoever edits a skill sees only some of its foods chosen. */
export const buildSkill = (baby: Baby, occasion: Occasion, { skillId, foods, recipes, serieId }: Selection) => {
  const now = occasion.now.toISOString()
  let skill = baby.skills.find((stored) => stored.skillId === skillId)
  if (!skill) {
    skill = { skillId, active: true, createdAt: now, updatedAt: now, completedAt: null, items: [] }
    baby.skills.push(skill)
  }
  // What is chosen again for a finished skill is to be eaten again.
  const isNewRound = !skill.active
  // `isNewRound` has to be read before this sets `active`, and `detachSerie` settles the allergen
  // only for an active skill.
  Object.assign(skill, { active: true, updatedAt: now })

  // An item that is already there keeps its flag and `addedAt` unless `renews` is set; then it is
  // replaced in its old position.
  const put = (type: SkillItem['type'], chosen: Chosen & Pick<SkillItem, 'earlier'>, renews: boolean) => {
    const position = skill.items.findIndex((item) => item.type === type && item.id === chosen.id)
    const item: SkillItem = { type, ...chosen, addedAt: now }
    if (position < 0) skill.items.push(item)
    else if (renews) skill.items[position] = item
  }

  const mealsOfSerie = new Set(serieById.get(serieId ?? '')?.recipes)
  if (serieId) {
    const running = openSeriesOf(skill, baby)
    for (const other of running.filter((id) => id !== serieId)) detachSerie(baby, skill, other, occasion)
    // A series still open in a running skill is left alone, so its meals keep their dates.
    if (isNewRound || !running.includes(serieId)) {
      // Has to precede `put`: `beginAllergen` searches the stored items for a running series and
      // would otherwise find the new one.
      const earlier = beginAllergen(baby, serieId)
      put('serie', { id: serieId, isFromSkill: true, ...(earlier && { earlier }) }, true)
      for (const id of mealsOfSerie) put('recipe', { id, isFromSkill: true }, true)
    }
  }
  for (const food of foods) put('food', food, isNewRound)
  // Meals of the series are skipped, or a new round would overwrite their `isFromSkill` with the
  // flag of the choice.
  for (const recipe of recipes) if (!mealsOfSerie.has(recipe.id)) put('recipe', recipe, isNewRound)
  return skill
}

/** A series without a meal left is no series. */
const detachEmptySeries = (baby: Baby, skill: StoredSkill, occasion: Occasion) => {
  const meals = new Set(skill.items.filter(({ type }) => type === 'recipe').map(({ id }) => id))
  for (const { type, id } of [...skill.items]) {
    if (type === 'serie' && !mealsOf(id).some((meal) => meals.has(meal))) detachSerie(baby, skill, id, occasion)
  }
}

/** Takes an item out of the skill and, from today on, out of the plan, with all that depends on it. */
export const removeItem = (
  baby: Baby,
  skill: StoredSkill,
  { type, id }: Pick<SkillItem, 'type' | 'id'>,
  occasion: Occasion,
) => {
  if (type === 'serie') {
    const meals = mealsOf(id)
    detachSerie(baby, skill, id, occasion)
    removeFromPlan(baby, occasion, (recipeId) => meals.includes(recipeId))
    return
  }
  // Taking out a food also takes out the recipes that hold it; a recipe the catalogue doesn't know
  // stays.
  const leaves = (recipeId: string) =>
    type === 'recipe' ? recipeId === id : Boolean(recipeById.get(recipeId)?.foods.includes(id))
  keepItems(
    skill,
    occasion,
    (item) => !(item.type === type && item.id === id) && !(item.type === 'recipe' && leaves(item.id)),
  )
  // Follows `keepItems`, because a series is judged by the recipes still in the skill.
  detachEmptySeries(baby, skill, occasion)
  removeFromPlan(baby, occasion, leaves)
}
