import { recipeById, serieById } from '../catalogue'
import { allergenId, allergenOfSerie, covers, recipeContains } from '../catalogue/allergens'
import { allergensProgress, allergicTo, hasEaten } from '../derived/allergens'
import { dayOf } from '../state/days'
import type { Baby, Day, Occasion, SkillItem, StoredSkill } from '../state/types'

type Status = Baby['allergenStatus'][string]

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

/** What a parent says of an allergen holds whatever has been logged. */
export const markAllergen = (baby: Baby, allergen: string, status: Exclude<Status, 'series'>) => {
  baby.allergenStatus[allergen] = status
  baby.cookedAllergens = baby.cookedAllergens.filter((id) => id !== allergen)
}

type Serie = { id: string; earlier?: Status }

const runningSeries = (baby: Baby, allergen: string): Serie[] =>
  [
    ...baby.skills.filter(({ active }) => active).flatMap(({ items }) => items.filter(({ type }) => type === 'serie')),
    ...(baby.chapter.serie ? [baby.chapter.serie] : []),
  ].filter(({ id }) => allergenOfSerie(id) === allergen)

/** The baby has had all meals of the series. What a parent has said of the allergen meanwhile holds. */
export const finishAllergen = (baby: Baby, { id, earlier }: Serie) => {
  const allergen = allergenOfSerie(id)
  if (baby.allergenStatus[allergen] !== 'series') return
  baby.allergenStatus[allergen] = 'done'
  if (earlier !== 'done' && !baby.cookedAllergens.includes(allergen)) baby.cookedAllergens.push(allergen)
}

/** Whoever takes the last food with an allergen out of the logs says that the baby never ate it. */
export const forgetUneaten = (baby: Baby) => {
  for (const allergen of baby.cookedAllergens) {
    if (!hasEaten(baby, allergen)) markAllergen(baby, allergen, 'not-started')
  }
}

/** Returns the status that the allergen gets back when the series is given up. */
export const beginAllergen = (baby: Baby, serieId: string): Status | undefined => {
  const allergen = allergenOfSerie(serieId)
  const [running] = runningSeries(baby, allergen)
  if (running && allergensProgress(baby)[allergen] === 'done') finishAllergen(baby, running)
  const status = baby.allergenStatus[allergen]
  baby.allergenStatus[allergen] = 'series'
  return status === 'series' ? running?.earlier : status
}

/** Called while the series is still there: whoever has had all of its meals keeps the allergen. */
const leaveAllergen = (baby: Baby, serie: Serie) => {
  const allergen = allergenOfSerie(serie.id)
  if (baby.allergenStatus[allergen] !== 'series') return
  if (allergensProgress(baby)[allergen] === 'done') finishAllergen(baby, serie)
  else if (runningSeries(baby, allergen).some((other) => other !== serie)) return
  else if (serie.earlier) baby.allergenStatus[allergen] = serie.earlier
  else delete baby.allergenStatus[allergen]
}

/** The series leaves the skill with its meals and the food that carries the allergen. */
export const detachSerie = (baby: Baby, skill: StoredSkill, serieId: string, occasion: Occasion) => {
  const serie = skill.items.find(({ type, id }) => type === 'serie' && id === serieId)
  if (serie && skill.active) leaveAllergen(baby, serie)
  const leaving = { serie: [serieId], recipe: mealsOf(serieId), food: [serieById.get(serieId)?.foodId] }
  keepItems(skill, occasion, ({ type, id }) => !leaving[type].includes(id))
}

export const leaveChapterSerie = (baby: Baby) => {
  if (baby.chapter.serie) leaveAllergen(baby, baby.chapter.serie)
  baby.chapter.serie = null
}

/** Nothing with the allergens is offered or planned any more, in finished skills neither. What was logged stays. */
const avoidAllergens = (baby: Baby, allergens: string[], occasion: Occasion) => {
  if (allergens.length === 0) return
  const isAllergic = allergicTo(baby)
  for (const skill of baby.skills) {
    for (const { type, id } of [...skill.items]) {
      if (type === 'serie' && isAllergic.serie(id)) detachSerie(baby, skill, id, occasion)
    }
    keepItems(skill, occasion, ({ type, id }) => !isAllergic[type](id))
  }
  if (baby.chapter.serie && isAllergic.serie(baby.chapter.serie.id)) baby.chapter.serie = null
  removeFromPlan(baby, occasion, (recipeId) => {
    const recipe = recipeById.get(recipeId)
    return recipe !== undefined && allergens.some((allergen) => recipeContains(recipe, allergen))
  })
}

/** The baby reacted. */
export const reportAllergen = (baby: Baby, allergen: string, occasion: Occasion) => {
  markAllergen(baby, allergen, 'reported')
  avoidAllergens(baby, [allergen], occasion)
}

/** An allergy that is new in the profile counts more than what was known of the allergen before. */
export const declareAllergies = (baby: Baby, names: string[], occasion: Occasion) => {
  const known = baby.allergens.map(allergenId)
  const added = names.map(allergenId).filter((id) => id !== 'none' && !known.includes(id))
  baby.allergens = names
  for (const [allergen, status] of Object.entries(baby.allergenStatus)) {
    if (status !== 'reported' && added.some((id) => covers(id, allergen))) delete baby.allergenStatus[allergen]
  }
  avoidAllergens(baby, added, occasion)
}
