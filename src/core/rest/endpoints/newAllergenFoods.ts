import type { SkillFoodOption } from './schemas/selection'

type AllergenFood = Pick<SkillFoodOption, 'title' | 'attributes' | 'foodTypeCollection' | 'featureImage'> & {
  id: string
}
type Serie = { sys?: { id: string } | null; allergenFood?: AllergenFood | null }

const slugOf = (title: string | undefined) => title?.toLowerCase().replace(/\s+/g, '-')

/** Adds the foods that introduce a new allergen, one for each series, in the form of the other foods on offer. */
export function withNewAllergenFoods<Answer extends { series?: (Serie | null)[] | null }>(answer: Answer) {
  const newAllergenFoods = (answer.series ?? []).flatMap((serie) => {
    const food = serie?.allergenFood
    if (!food) return []
    const { title, attributes, foodTypeCollection, featureImage } = food
    return {
      sys: { id: food.id },
      title,
      slug: slugOf(title),
      attributes,
      foodTypeCollection,
      featureImage: featureImage ?? undefined,
      serieId: serie.sys?.id,
    }
  })
  return { ...answer, newAllergenFoods }
}
