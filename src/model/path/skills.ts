type Serie = { id: string; allergen: string; recipes: readonly { sys: { id: string } }[] }
type Skill<Meal> = { skillId: string; recipes: readonly Meal[]; series?: readonly Serie[] }

/** Those under way, or the one finished last. */
export function getSkillsToProcess<Skill>(
  current: { activeSkills?: readonly Skill[]; previousSkill?: Skill | null } | undefined,
): readonly Skill[] {
  if (current?.activeSkills?.length) return current.activeSkills
  return current?.previousSkill ? [current.previousSkill] : []
}

type WithStatus = { status: string }
const isRunning = ({ status }: WithStatus) => status !== 'completed'

/** The series of an allergen that is being introduced; the first once all are done. */
export const findActiveSeries = <Serie extends WithStatus>({ series = [] }: { series?: readonly Serie[] }) =>
  series.find(isRunning) ?? series[0]

export const checkHasSeriesActive = (skills: readonly { series?: readonly WithStatus[] }[]): boolean =>
  skills.some(({ series }) => series?.some(isRunning))

type MarkedMeal = { sys: { id: string }; isFromSerie?: boolean | null }

const serieWith = ({ sys }: MarkedMeal, series: readonly Serie[] = []) =>
  series.find(({ recipes }) => recipes.some((meal) => meal.sys.id === sys.id))

/** Where a meal doesn't say whether it introduces an allergen, the series of its skill do. */
export const isOfSerie = ({ series }: Pick<Skill<unknown>, 'series'>, meal: MarkedMeal): boolean =>
  meal.isFromSerie ?? Boolean(serieWith(meal, series))

export type SeriesMark = { isFromSerie: boolean; serieId?: string; serieAllergen?: string }

/** The meals of a skill, each with the series that it belongs to and the allergen that it introduces. */
export const mealsOfSkill = <Meal extends { sys: { id: string } }>({
  skillId,
  recipes,
  series,
}: Skill<Meal>): (Meal & SeriesMark & { skillId: string })[] =>
  recipes.map((meal) => {
    const serie = serieWith(meal, series)
    return { ...meal, skillId, isFromSerie: Boolean(serie), serieId: serie?.id, serieAllergen: serie?.allergen }
  })
