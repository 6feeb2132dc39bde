/*
 * Answers a baby's meal plan in two shapes, the whole plan and the one for the home screen from
 * today on, and adds or removes planned meals. Both shapes go through planRecord, which groups the
 * plan by day and leaves the look of one meal to a callback. Adding and removing change the plan
 * on the baby.
 */
import { z } from 'zod'
import { type Recipe, recipeById } from '../catalogue'
import { planMeals } from '../changes/plan'
import type { Context } from '../context'
import { cookedPlans, planByDay } from '../derived/plan'
import { type Baby, Day, type PlannedMeal } from '../state/types'
import { entryPicture, pictureUrl, type View } from '../view'
import { mealRecord, recipePicture } from './records'
import { lookUp, type Routes } from './routes'

/**
 * The callback gets the planned entry besides the recipe, because one recipe can be planned on
 * several days. An entry whose recipe the catalogue does not hold is skipped, but its day stays,
 * if need be with an empty list.
 */
const planRecord = (baby: Baby, from: Day, meal: (recipe: Recipe, planned: PlannedMeal) => object) => ({
  babyId: baby.id,
  createdAt: baby.planCreatedAt,
  updatedAt: baby.planUpdatedAt,
  recipes: Object.fromEntries(
    Object.entries(planByDay(baby, from)).map(([day, planned]) => [
      day,
      {
        recipes: planned.flatMap((one) => {
          const recipe = recipeById.get(one.recipeId)
          return recipe ? [meal(recipe, one)] : []
        }),
      },
    ]),
  ),
})

const mealPlan = (baby: Baby, view: View) =>
  planRecord(baby, '', (recipe) => ({
    ...mealRecord(recipe, view),
    slug: recipe.slug,
    featureImage: entryPicture(recipePicture(recipe), view),
  }))

const homePlan = (baby: Baby, from: Day, timeZone: string, view: View) => {
  // Worked out once for the whole plan. Entries are looked up by the planned object itself, so
  // planByDay has to hand on the same objects and not copies.
  const cooked = cookedPlans(baby, timeZone)
  return planRecord(baby, from, (recipe, planned) => ({
    ...mealRecord(recipe, view),
    slug: recipe.slug,
    featureImage: { fields: { image: { url: pictureUrl(recipePicture(recipe), view) } } },
    status: cooked.has(planned) ? 'completed' : 'not_completed',
  }))
}

const NewMeal = z.object({
  recipeId: z.string(),
  date: Day,
  skillId: z.string().optional(),
  notes: z.string().optional(),
})

export const mealPlans = ({ forBaby }: Routes, context: Context) => {
  forBaby.get('/v3/babies/:babyId/meal-plan', ({ baby, view }) => mealPlan(baby, view))

  // The time zone is read from the context at each request, not once when the routes are set up.
  forBaby.get('/v3/babies/:babyId/meal-plan-recipes-for-home', ({ baby, view, today }) =>
    homePlan(baby, today, context.timeZone, view),
  )

  forBaby.write('POST', '/v3/babies/:babyId/meal-plan', z.array(NewMeal), ({ baby, body, view, ...at }) => {
    // All recipes are checked before the first is planned, so one unknown id does not leave half
    // the list planned.
    for (const { recipeId } of body) lookUp(recipeById, 'recipe', recipeId)
    planMeals(baby, at, body)
    return mealPlan(baby, view)
  })

  forBaby.write(
    'DELETE',
    '/v3/babies/:babyId/meal-plan',
    z.object({ recipeId: z.string(), date: Day }),
    ({ baby, body: { recipeId, date }, now }) => {
      // A meal stays if its day or its recipe differs. Removing egg strips on 1 March keeps egg
      // strips on 2 March and any other meal on 1 March, but drops every entry that matches both.
      const plan = baby.plan.filter((meal) => meal.date !== date || meal.recipeId !== recipeId)
      // The time of the last update moves only if something was removed. Repeating the request
      // gives the same answer and changes nothing.
      if (plan.length < baby.plan.length) Object.assign(baby, { plan, planUpdatedAt: now.toISOString() })
      return { status: 'success', message: 'The meal is not planned for that day.' }
    },
  )
}
