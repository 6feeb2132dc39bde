/*
 * Turns the stored skills of a baby into states with item statuses, a count and a progress.
 * skillState marks foods and meals first, derives each series from the meals already marked, and
 * only then counts. The other exports read the finished states, so they need no logs of their own.
 * Stored skills that the catalogue does not know drop out in skillStates.
 */
import { type PathSkill, recipeById, serieById, skillById } from '../catalogue'
import type { Baby, SkillItem, StoredSkill } from '../state/types'
import { type Eaten, eatenBy } from './eaten'

export type ItemStatus = 'completed' | 'not_completed' | 'in_progress'

type SkillItemState = { id: string; isFromSkill: boolean; status: ItemStatus }
export type SkillState = {
  skill: PathSkill
  stored: StoredSkill
  foods: SkillItemState[]
  /** The meals of an attached series among them. */
  recipes: (SkillItemState & { isFromSerie: boolean })[]
  series: (SkillItemState & { recipes: SkillItemState[] })[]
  isFinished: boolean
  completedCount: number
  progress: number
}

export const isDone = ({ status }: { status: ItemStatus }) => status === 'completed'

/**
 * An empty list gives 'completed', because every() holds for it.
 */
const statusOfAll = (items: { status: ItemStatus }[]): ItemStatus => {
  if (items.every(isDone)) return 'completed'
  return items.some(isDone) ? 'in_progress' : 'not_completed'
}

/**
 * The stored done flag wins over the logs; without it, only a log written at or after addedAt
 * completes the item.
 */
const itemState = ({ type, id, isFromSkill, done, addedAt }: SkillItem, eaten: Eaten): SkillItemState => ({
  id,
  isFromSkill,
  status:
    done || (type === 'food' ? eaten.food(id, addedAt) : eaten.recipe(id, addedAt)) ? 'completed' : 'not_completed',
})

/** The catalogue's series lists its meals in the order in which they are given. */
const mealsOfSerie = (id: string) => serieById.get(id)?.recipes ?? []

const countCompleted = ({
  skill,
  foods,
  recipes,
  series,
}: Pick<SkillState, 'skill' | 'foods' | 'recipes' | 'series'>) => {
  const doneFoods = foods.filter(isDone)
  const doneMeals = recipes.filter(isDone)
  const ownMeals = doneMeals.filter(({ isFromSerie }) => !isFromSerie)
  const doneSeries = series.filter(isDone).length
  switch (skill.completionType) {
    case 'foods':
      return doneFoods.filter(({ isFromSkill }) => isFromSkill).length
    case 'recipes':
      return ownMeals.filter(({ isFromSkill }) => isFromSkill).length
    case 'series':
      return doneSeries
    case 'mixed':
      // Meals of an attached series are left out, since the series itself counts: one with three
      // cooked meals adds 1, not 4.
      return doneFoods.length + ownMeals.length + doneSeries
    case 'ingredients':
      // Here meals of a series count too, and a food counts once: egg tasted alone plus a cooked
      // meal of egg and fig makes 2.
      return new Set([
        ...doneFoods.map(({ id }) => id),
        ...doneMeals.flatMap(({ id }) => recipeById.get(id)?.foods ?? []),
      ]).size
  }
}

export const skillState = (stored: StoredSkill, eaten: Eaten): SkillState | null => {
  const skill = skillById.get(stored.skillId)
  if (!skill) return null
  const states = (type: SkillItem['type']) =>
    stored.items.filter((item) => item.type === type).map((item) => itemState(item, eaten))

  const attached = stored.items.filter(({ type }) => type === 'serie')
  const ofSeries = new Set(attached.flatMap(({ id }) => mealsOfSerie(id)))
  const recipes = states('recipe').map((item) => ({ ...item, isFromSerie: ofSeries.has(item.id) }))
  const series = attached.map(({ id, isFromSkill }) => {
    // Meals follow the catalogue's order, and those that the skill does not hold are skipped.
    const meals = mealsOfSerie(id).flatMap((meal) => recipes.find((recipe) => recipe.id === meal) ?? [])
    return { id, isFromSkill, recipes: meals, status: statusOfAll(meals) }
  })
  const items = { skill, foods: states('food'), recipes, series }

  // A finished skill that is built again is active, so it counts by its items until it is closed.
  const isFinished = stored.completedAt !== null && !stored.active
  // A finished skill reports its full quantity, whatever its items say.
  const completedCount = isFinished ? skill.completionQuantity : countCompleted(items)
  // The count itself may pass the quantity; only the percentage is capped: 2 of 3 gives 67, 5 of 4
  // gives 100.
  const progress = Math.min(100, Math.round((100 * completedCount) / skill.completionQuantity))
  return { ...items, stored, isFinished, completedCount, progress }
}

export const skillStates = (baby: Baby, eaten = eatenBy(baby)): SkillState[] =>
  baby.skills.flatMap((stored) => skillState(stored, eaten) ?? [])

export const openItems = ({ foods, recipes }: SkillState) => [...foods, ...recipes].filter((item) => !isDone(item))

/** A skill that lost its last item is simply not built. */
export const activeSkills = (states: SkillState[]) =>
  states.filter(({ stored }) => stored.active && stored.items.length > 0)

export const hasReachedItsEnd = (state: SkillState): boolean => {
  const { stored, skill, series, completedCount } = state
  // Without the check for items, an emptied skill built again would pass below, having nothing
  // open.
  if (!stored.active || stored.items.length === 0) return false
  // Built again after it was finished, a skill holds its old completed items: what counts is that none is open.
  if (stored.completedAt !== null) return openItems(state).length === 0
  // Enough completed items do not end a skill while an attached series is still unfinished.
  return completedCount >= skill.completionQuantity && series.every(isDone)
}
