import { catalogue, type PathSkill, recipeById, serieById } from '../catalogue'

const mealsOf = ({ recipes, series }: PathSkill) => [
  ...recipes,
  ...series.flatMap((id) => serieById.get(id)?.recipes ?? []),
]

/** Of a series only the food that carries its allergen: the others in its meals belong to other stages. */
const foodsOf = ({ recommendedFoods, similarFoods, recipes, series }: PathSkill) => [
  ...recommendedFoods,
  ...similarFoods,
  ...recipes.flatMap((id) => recipeById.get(id)?.foods ?? []),
  ...series.flatMap((id) => serieById.get(id)?.foodId ?? []),
]

/** The first skill of the path that holds an entry. */
const firstStage = (entriesOf: (skill: PathSkill) => string[]) => {
  let stages: Map<string, string> | undefined
  return (id: string) => {
    // The later skills first, so that the earliest one has the last word.
    stages ??= new Map(
      catalogue.skills.toReversed().flatMap((skill) => entriesOf(skill).map((entry) => [entry, skill.id] as const)),
    )
    return stages.get(id)
  }
}

export const stageOfFood = firstStage(foodsOf)
export const stageOfRecipe = firstStage(mealsOf)

/** All stages in order, empty ones too, and what no skill holds in a last group of its own. */
export const groupByStages = (ids: string[], stageOf: (id: string) => string | undefined) => {
  const groups = catalogue.skills.map((skill) => ({ skill, ids: ids.filter((id) => stageOf(id) === skill.id) }))
  return { groups, others: ids.filter((id) => stageOf(id) === undefined) }
}
