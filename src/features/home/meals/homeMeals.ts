import type { CurrentSkills, HomeMealPlan, ItemStatus } from '@/core/rest'
import { type BabyAllergies, mealHolds } from '@/model/allergens'
import { findActiveSeries, getSkillsToProcess, isOfSerie, runningSeries } from '@/model/path'
import type { PictureSource } from '@/model/records'

type Shown = {
  sys: { id: string }
  title: string
  status: ItemStatus
  featureImage?: PictureSource
  foodsCollection?: { items: readonly unknown[] }
  allergens?: readonly string[] | null
}

/** The series of an allergen that is under way. */
export type RunningSerie = { skillId: string; serieId: string; serieAllergen: string }

/** A meal of a skill, or one left open when its skill was finished. */
export type PathMeal = Shown & {
  isFromMealPlan: false
  skillId: string
  isFromSkill: boolean
  isFromSerie: boolean
  isFromCompletedSkill: boolean
  /** What was left over of a finished skill belongs to none. */
  serieId?: string
  serieAllergen?: string
  /** An earlier meal of its series comes first. */
  disabled: boolean
}

export type PlannedMeal = Shown & {
  isFromMealPlan: true
  allMealPlanDates: readonly string[]
}

export type HomeRecipeItem = PathMeal | PlannedMeal

/** The same meal may stand in a skill and in the plan. */
export const keyOfMeal = (meal: HomeRecipeItem): string =>
  `${meal.isFromMealPlan ? 'plan' : meal.skillId} ${meal.sys.id}`

/** What reports say of a meal. */
export const eventOf = (meal: HomeRecipeItem) => ({
  recipeName: meal.title,
  isAllergen: !meal.isFromMealPlan && meal.isFromSerie,
})

type Skill = CurrentSkills['activeSkills'][number]

const isDone = ({ status }: { status: ItemStatus }) => status === 'completed'

function mealsOfSerie({ skillId, series }: Skill, showsCompleted: boolean, avoided: BabyAllergies): PathMeal[] {
  const serie = findActiveSeries({ series })
  if (!serie || (isDone(serie) && !showsCompleted)) return []
  const recipes = serie.recipes.filter((meal) => !mealHolds(meal, avoided))
  return recipes
    .map((recipe, place) => ({
      ...recipe,
      isFromMealPlan: false as const,
      skillId,
      isFromSkill: serie.isFromSkill,
      isFromSerie: true,
      isFromCompletedSkill: false,
      serieId: serie.id,
      serieAllergen: serie.allergen,
      disabled:
        recipe.status === 'not_completed' && recipes.slice(0, place).some(({ status }) => status === 'not_completed'),
    }))
    .filter((meal) => showsCompleted || !isDone(meal))
}

const mealsOfSkill = ({ skillId, recipes, series }: Skill): PathMeal[] =>
  recipes
    .filter((meal) => !isOfSerie({ series }, meal))
    .map((recipe) => ({
      ...recipe,
      isFromMealPlan: false,
      skillId,
      isFromSerie: false,
      isFromCompletedSkill: false,
      disabled: false,
    }))

const leftOver = (skills: CurrentSkills): PathMeal[] =>
  (skills.uncompletedRecipesFromCompletedSkills ?? []).map(({ fromSkill, ...recipe }) => ({
    ...recipe,
    isFromMealPlan: false,
    skillId: fromSkill.skillId,
    isFromSerie: Boolean(recipe.isFromSerie),
    isFromCompletedSkill: true,
    disabled: false,
  }))

/** Each meal once, with all the days that it is planned for. */
function planned(days: HomeMealPlan['recipes']): PlannedMeal[] {
  const meals = new Map<string, PlannedMeal & { allMealPlanDates: string[] }>()
  for (const [date, { recipes }] of Object.entries(days)) {
    for (const recipe of recipes) {
      const known = meals.get(recipe.sys.id)
      if (known) known.allMealPlanDates.push(date)
      else meals.set(recipe.sys.id, { ...recipe, isFromMealPlan: true, allMealPlanDates: [date] })
    }
  }
  return [...meals.values()]
}

/** What is done goes behind the rest; otherwise the order stays. */
export const openFirst = <Item extends { status: ItemStatus }>(items: readonly Item[]): Item[] => [
  ...items.filter((item) => !isDone(item)),
  ...items.filter(isDone),
]

/** The meals that a parent is to cook next: what was left over, the running series, then everything else. */
export function homeMeals(
  current: CurrentSkills,
  plan: HomeMealPlan | undefined,
  avoided: BabyAllergies,
): HomeRecipeItem[] {
  const skills = getSkillsToProcess(current)
  if (skills.length === 0) return []
  const isUnderWay = current.activeSkills.length > 0
  const leftovers = isUnderWay ? leftOver(current) : []
  const ofSeries = skills.flatMap((skill) => mealsOfSerie(skill, !isUnderWay, avoided))
  const others = [...skills.flatMap(mealsOfSkill), ...planned(plan?.recipes ?? {})]
  return [...leftovers.filter((meal) => !(meal.isFromSerie && isDone(meal))), ...ofSeries, ...openFirst(others)]
}

/** The first series that isn't finished, under its own skill: a reaction now is taken for one to its allergen. */
export function runningSerie(current: CurrentSkills): RunningSerie | undefined {
  const [running] = runningSeries(getSkillsToProcess(current))
  return running && { skillId: running.skillId, serieId: running.serie.id, serieAllergen: running.serie.allergen }
}
