import { type FoodToJudge, possibleAllergensIn, toAllergenId } from '../allergens'

type Serie = { id: string; allergen: string; status: string }

/** The open series that introduces an allergen of a food, and its skill. The food's own skill is looked at first. */
export function serieToStop<OwnSerie extends Serie>(
  food: FoodToJudge,
  skillId: string,
  skills: readonly { skillId: string; series?: readonly OwnSerie[] }[],
): { skillId: string; serie: OwnSerie } | undefined {
  const contained: readonly string[] = possibleAllergensIn(food)
  const isOwn = (skill: { skillId: string }) => skill.skillId === skillId
  const ownFirst = [...skills.filter(isOwn), ...skills.filter((skill) => !isOwn(skill))]
  return ownFirst
    .flatMap((skill) => (skill.series ?? []).map((serie) => ({ skillId: skill.skillId, serie })))
    .find(({ serie }) => serie.status !== 'completed' && contained.includes(toAllergenId(serie.allergen)))
}
