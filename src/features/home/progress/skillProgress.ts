import { withoutAvoidedSeries } from '@/common/path/withoutAvoided'
import type { BabyProgress, CompletionType, CurrentSkills, ItemStatus } from '@/core/rest'
import { translate } from '@/i18n'
import { type BabyAllergies, nameOfAllergen } from '@/model/allergens'
import { FIRST_SKILL, findActiveSeries, isOfSerie } from '@/model/path'

/** How far a skill is, or the series of an allergen within it. */
export type SkillProgressItem = {
  skillId: string
  /** Of a series. */
  serieId?: string
  title: string
  description: string
  /** The allergen that is introduced on the way, in the parent's words. */
  allergenName?: string
  completionType: CompletionType | 'meals'
  completionQuantity: number
  completedCount: number
  /** In percent. */
  progress: number
}

type Skill = CurrentSkills['activeSkills'][number]
type Meal = { sys: { id: string }; status: ItemStatus }

function countMeals(meals: readonly Meal[], triedIds: ReadonlySet<string>) {
  const completionQuantity = meals.length
  const completedCount = meals.filter(({ sys, status }) => status === 'completed' || triedIds.has(sys.id)).length
  const progress = completionQuantity && Math.round((100 * completedCount) / completionQuantity)
  return { completionType: 'meals' as const, completionQuantity, completedCount, progress }
}

/** Editors mark titles for themselves. */
const withoutMark = (text: string) => text.replace(/\s*TA\s*$/, '')

function itemsOfSkill(skill: Skill, progress: BabyProgress | undefined, triedIds: ReadonlySet<string>) {
  const { skillId, title, shortDescription, series, recipes, completionType, completionQuantity, completedCount } =
    skill
  const own = { skillId, title: withoutMark(title), description: withoutMark(shortDescription) }
  if (completionQuantity === 1) {
    const allergen = findActiveSeries({ series })?.allergen
    const meals = recipes.filter((meal) => isOfSerie(skill, meal))
    return [{ ...own, ...countMeals(meals, triedIds), allergenName: allergen && nameOfAllergen(allergen) }]
  }
  const ofSeries = series.map(({ id, allergen, recipes: meals }): SkillProgressItem => {
    const name = nameOfAllergen(allergen)
    return { skillId, serieId: id, title: name, description: '', allergenName: name, ...countMeals(meals, triedIds) }
  })
  const share = progress?.stages.find(({ id }) => id === skillId)?.progress || skill.progress
  return [...ofSeries, { ...own, completionType, completionQuantity, completedCount, progress: share }]
}

const holdsSome = ({ foods, recipes, series }: Skill) => foods.length + recipes.length + series.length > 0

/**
 * One card for each skill under way and for each allergen in it; what is finished comes last. A meal that isn't proposed is
 * still to be cooked; only an allergen that is avoided has no progress to show.
 */
export function skillProgress(
  skills: readonly Skill[],
  progress: BabyProgress | undefined,
  avoided: BabyAllergies,
): SkillProgressItem[] {
  const triedIds = new Set(progress?.triedRecipeIds)
  const counted =
    avoided.size === 0 ? skills : skills.map((skill) => withoutAvoidedSeries(skill, avoided)).filter(holdsSome)
  const items = counted.flatMap((skill): SkillProgressItem[] => itemsOfSkill(skill, progress, triedIds))
  const isFinished = (item: SkillProgressItem) => item.progress === 100
  return [...items.filter((item) => !isFinished(item)), ...items.filter(isFinished)]
}

const texts = 'tastara.homeScreen.progressSlider'

/** What is still to do, in words. */
export function labelOf(item: SkillProgressItem): string {
  const { progress, title, skillId, completionType, completionQuantity, completedCount, allergenName } = item
  const count = Math.max(0, completionQuantity - completedCount)
  const isOne = count === 1
  if (progress === 100) return `${translate(`${texts}.finishedText`)} ${title}`
  if (skillId === FIRST_SKILL && completionType === 'foods') {
    return translate(`${texts}.introduceToGetStarted${isOne ? 'Singular' : 'Plural'}`, { count })
  }
  if (allergenName && completionType === 'meals') {
    return translate(`${texts}.complete${isOne ? 'Meal' : 'Meals'}ToIntroduce`, { count, allergen: allergenName })
  }
  const unit = translate(`${texts}.${completionType === 'foods' ? (isOne ? 'food' : 'foods') : 'meals'}`)
  return `${count} ${unit} ${translate(`${texts}.toFinishText`)} ${title}`
}
