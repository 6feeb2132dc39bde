import { foodById, recipeById, serieById } from '../catalogue'
import { allergenId, allergensProgress, foodContains, recipeContains } from '../derived/allergens'
import { dayOf } from '../state/days'
import type { Baby, Day, Occasion, SkillItem, StoredSkill } from '../state/types'

export const allergenOf = (serieId: string) => allergenId(serieById.get(serieId)?.allergen ?? '')

export const mealsOf = (serieId: string): string[] => serieById.get(serieId)?.recipes ?? []

export const keepItems = (skill: StoredSkill, { now }: Occasion, keeps: (item: SkillItem) => boolean) => {
  const items = skill.items.filter(keeps)
  if (items.length === skill.items.length) return
  skill.items = items
  skill.updatedAt = now.toISOString()
}

/** Past days stay as they were. */
export const removeFromPlan = (baby: Baby, { now, timeZone }: Occasion, leaves: (recipeId: string) => boolean) => {
  const today: Day = dayOf(now, timeZone)
  const plan = baby.plan.filter(({ date, recipeId }) => date < today || !leaves(recipeId))
  if (plan.length === baby.plan.length) return
  baby.plan = plan
  baby.planUpdatedAt = now.toISOString()
}

/** An allergen whose series is given up is as before, unless the baby has had all of its meals. */
export const dropSerieStatus = (baby: Baby, serieId: string) => {
  const allergen = allergenOf(serieId)
  const status = allergensProgress(baby)[allergen]
  if (status === 'done') baby.allergenStatus[allergen] = 'done'
  if (status === 'in-progress') delete baby.allergenStatus[allergen]
}

/** The series leaves the skill with its meals and the food that carries the allergen. */
export const detachSerie = (baby: Baby, skill: StoredSkill, serieId: string, occasion: Occasion) => {
  dropSerieStatus(baby, serieId)
  const leaving = { serie: [serieId], recipe: mealsOf(serieId), food: [serieById.get(serieId)?.foodId] }
  keepItems(skill, occasion, ({ type, id }) => !leaving[type].includes(id))
}

/** The baby reacted: nothing with the allergen is offered or planned any more. What was logged stays. */
export const reportAllergen = (baby: Baby, allergen: string, occasion: Occasion) => {
  const isSerieOfIt = ({ type, id }: SkillItem) => type === 'serie' && allergenOf(id) === allergen
  for (const skill of baby.skills) {
    for (const { id } of skill.items.filter(isSerieOfIt)) detachSerie(baby, skill, id, occasion)
  }
  baby.allergenStatus[allergen] = 'reported'

  const holdsIt = (recipeId: string) => {
    const recipe = recipeById.get(recipeId)
    return recipe !== undefined && recipeContains(recipe, allergen)
  }
  const isSafe = ({ type, id }: SkillItem) => {
    const food = type === 'food' ? foodById.get(id) : undefined
    return type === 'recipe' ? !holdsIt(id) : !food || !foodContains(food, allergen)
  }
  for (const skill of baby.skills.filter(({ active }) => active)) keepItems(skill, occasion, isSafe)
  removeFromPlan(baby, occasion, holdsIt)

  const { chapter } = baby
  if (chapter.serie && allergenOf(chapter.serie.id) === allergen) chapter.serie = null
}
