import { type FoodToJudge, possibleAllergensIn, toAllergenId } from '../allergens'

type Serie = { id: string; allergen: string; status: string }
type Skill<OwnSerie> = { skillId: string; series?: readonly OwnSerie[] }

/** The series that aren't finished, each with its skill. */
export const runningSeries = <OwnSerie extends Serie>(skills: readonly Skill<OwnSerie>[]) =>
  skills.flatMap(({ skillId, series = [] }) =>
    series.filter(({ status }) => status !== 'completed').map((serie) => ({ skillId, serie })),
  )

/** The open series that introduces an allergen of a food, and its skill. The food's own skill is looked at first. */
export function serieToStop<OwnSerie extends Serie>(
  food: FoodToJudge,
  skillId: string,
  skills: readonly Skill<OwnSerie>[],
) {
  const contained: readonly string[] = possibleAllergensIn(food)
  const found = runningSeries(skills).filter(({ serie }) => contained.includes(toAllergenId(serie.allergen)))
  return found.find((one) => one.skillId === skillId) ?? found[0]
}
