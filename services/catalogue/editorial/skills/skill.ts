import { foods } from '../../foods'
import { recipes, series } from '../../recipes'
import type { Localized, PathSkill } from '../../types'

type Written = Pick<
  PathSkill,
  'id' | 'title' | 'shortDescription' | 'texts' | 'completionType' | 'completionQuantity'
> &
  Partial<Pick<PathSkill, 'isOnlyAllergen' | 'series' | 'videos'>> & {
    /** Names of the foods and recipes, parted by blanks. */
    foods: string
    meals: string
  }

const ids = (kind: string, names: string) => (names ? names.split(' ').map((name) => `${kind}-${name}`) : [])

const chooseAtLeast = (count: number): Localized =>
  count === 1
    ? { en: 'Choose one food to begin with.', es: 'Elige un alimento para empezar.' }
    : {
        en: `Choose at least ${count} foods, so that we can plan varied meals.`,
        es: `Elige al menos ${count} alimentos para que podamos planificar comidas variadas.`,
      }

const SEASONINGS = ['type-oil', 'type-herb-spice']

/** What else is in the skill's meals is offered as a similar choice, so that every choice leads to a meal. */
const similarFoods = (meals: string[], recommended: string[]) => {
  const inMeals = new Set(recipes.filter(({ id }) => meals.includes(id)).flatMap((recipe) => recipe.foods))
  return foods
    .filter(({ id, highRisk }) => inMeals.has(id) && !recommended.includes(id) && !highRisk)
    .filter(({ types }) => !types.some((type) => SEASONINGS.includes(type)))
    .sort((a, b) => b.rank - a.rank)
    .map(({ id }) => id)
}

/** From the second skill on, any open allergen may be begun. Series without the mark belong to the older path. */
const pathSeries = series.filter(({ title }) => title.en.startsWith('TA ')).map(({ id }) => id)

export const skill = ({ foods: foodNames, meals: mealNames, ...written }: Written): PathSkill => {
  const recommendedFoods = ids('food', foodNames)
  const meals = ids('recipe', mealNames)
  const minimumFoodsRequired = written.isOnlyAllergen ? 1 : 3
  return {
    isOnlyAllergen: false,
    series: pathSeries,
    ...written,
    minimumFoodsRequired,
    minimumFoodsMessage: chooseAtLeast(minimumFoodsRequired),
    recommendedFoods,
    similarFoods: similarFoods(meals, recommendedFoods),
    recipes: meals,
  }
}
