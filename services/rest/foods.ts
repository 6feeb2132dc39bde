/*
 * Serves the food of the day, foods by allergen, and the page of a single food. The catch-all food
 * is kept out of both lists, which are filtered once when the module loads.
 */
import { catalogue, type Group } from '../catalogue'
import { foodPage } from '../content-store/foodPage'
import { pickOfTheDay } from '../derived/daily'
import { foodDocument } from '../food-index/documents'
import { CATCH_ALL_FOOD } from '../state/customFoods'
import { notFound, type Routes } from './routes'

const LABELS: [string, Group][] = [
  ['Dairy', 'dairy'],
  ['Egg', 'egg'],
  ['Fish', 'fish'],
  ['Nut', 'nut'],
  ['Peanut', 'peanut'],
  ['Sesame', 'sesame'],
  ['Shellfish', 'shellfish'],
  ['Soy', 'soy'],
  ['Gluten', 'gluten'],
]

const realFoods = catalogue.foods.filter(({ id }) => id !== CATCH_ALL_FOOD)
const featuredFoods = realFoods.filter(({ excludeFromFeatured }) => !excludeFromFeatured)

export const foods = ({ forAccount }: Routes) => {
  forAccount.get('/v2/food/food-of-the-day', ({ view }) => ({
    food: pickOfTheDay(featuredFoods, view.now).map((food) => foodDocument(food, view))[0],
  }))

  // A food is listed under each group that its allergenFree list lacks: one that names all groups
  // but egg appears under Egg alone. A missing or empty list would match every label, so such
  // foods are left out.
  forAccount.get('/v2/food/allergens', ({ view }) => ({
    allergens: LABELS.map(([label, group]) => ({
      label,
      items: realFoods
        .filter(({ allergenFree = [] }) => allergenFree.length > 0 && !allergenFree.includes(group))
        .map((food) => foodDocument(food, view)),
    })),
  }))

  // Fastify prefers fixed path segments to parameters, so the two paths above are not read as food
  // ids.
  forAccount.get('/v2/food/:foodId', async ({ params, view }) => {
    const pageFood = await foodPage(params.foodId, view)
    if (!pageFood) throw notFound('food', params.foodId)
    return { data: { pageFood } }
  })
}
