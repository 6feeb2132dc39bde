/*
 * Reads a baby's meal plan in two shapes, adds meals to it and removes them, and edits the cached
 * plans to match. The queries are injected first, so that the helpers between them and the
 * mutations can name the cache entries they change. A removal edits both cached plans through one
 * shared predicate, while an addition edits neither and relies on invalidating the plan tags.
 * Answers pass through readAnswer before they are cached.
 */
import { apiSlice } from '../apiSlice'
import { showAtOnce, showOnceSaved, type Write } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved, planTags } from '../tags'
import { dayToComplete, leavePlan } from './pathChanges'
import { type AnswerOf, readAnswer } from './readAnswer'

export type Locale = 'en-US' | 'es'

export type Localised = { locale?: Locale }

type OfBaby = { babyId: string }

export type NewMealPlanEntry = { recipeId: string; date: string; skillId?: string; notes?: string }

const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getMealPlan: build.query<AnswerOf<'getMealPlan'>, OfBaby & Localised>({
      query: ({ babyId, locale = 'en-US' }) => path`/v3/babies/${babyId}/meal-plan?locale=${locale}`,
      transformResponse: readAnswer('getMealPlan'),
      // The tag holds the baby and not the language, so one invalidation reaches the plan in both
      // locales.
      providesTags: (_answer, _error, { babyId }) => [{ type: 'MealPlan', id: babyId }],
    }),
    getMealPlanRecipesForHome: build.query<AnswerOf<'getMealPlanRecipesForHome'>, OfBaby & Localised>({
      query: ({ babyId, locale = 'en-US' }) => path`/v3/babies/${babyId}/meal-plan-recipes-for-home?locale=${locale}`,
      transformResponse: readAnswer('getMealPlanRecipesForHome'),
      // A planned meal is done once it was eaten.
      providesTags: (_answer, _error, { babyId }) => [{ type: 'MealPlanRecipesForHome', id: babyId }, 'Tracked'],
    }),
  }),
})

const { getMealPlan, getMealPlanRecipesForHome } = queries.endpoints

/** A planned meal that was eaten is done, and stands on the first open day from today on. */
export function showPlannedMealEaten(write: Write, babyId: string, recipeId: string): void {
  // Carries the day from the first callback to the second. With ??= the first plan that gives a
  // day settles it, and later calls cannot replace it.
  let day: string | undefined
  // Looked up before the service knows of it, or the next day would be taken for this one.
  showAtOnce(write, getMealPlanRecipesForHome, babyId, (plan) => {
    day ??= dayToComplete(plan, recipeId)
    // Nothing was changed here, so there is no undo to hand back.
    return undefined
  })
  showOnceSaved(write, getMealPlanRecipesForHome, babyId, ({ recipes: days }) => {
    // Without a day nothing is marked. With day '2027-01-03' only the meal under that date is
    // completed; the same recipe under '2027-01-05' keeps its status.
    const meal = day && days[day]?.recipes.find(({ sys }) => sys.id === recipeId)
    if (meal) meal.status = 'completed'
  })
}

const showLeftPlan = (write: Write, babyId: string, isGone: Parameters<typeof leavePlan>[1]) => {
  showOnceSaved(write, getMealPlan, babyId, (plan) => leavePlan(plan, isGone))
  showOnceSaved(write, getMealPlanRecipesForHome, babyId, (plan) => leavePlan(plan, isGone))
}

/** What is planned for the days to come. */
export const mealPlanApi = queries.injectEndpoints({
  endpoints: (build) => ({
    addMealsToPlan: build.mutation<AnswerOf<'addMealsToPlan'>, OfBaby & { newMeals: NewMealPlanEntry[] }>({
      query: ({ babyId, newMeals }) => ({
        url: path`/v3/babies/${babyId}/meal-plan`,
        method: 'POST',
        body: newMeals,
        ifLost: 'repeat',
      }),
      transformResponse: readAnswer('addMealsToPlan'),
      invalidatesTags: onceSaved(planTags),
    }),
    removeMealFromPlan: build.mutation<
      AnswerOf<'removeMealFromPlan'>,
      OfBaby & { mealToRemove: { recipeId: string; date: string } }
    >({
      query: ({ babyId, mealToRemove }) => ({
        url: path`/v3/babies/${babyId}/meal-plan`,
        method: 'DELETE',
        body: mealToRemove,
      }),
      transformResponse: readAnswer('removeMealFromPlan'),
      // Recipe and date must both match, so the same recipe planned for another day stays.
      onQueryStarted: ({ babyId, mealToRemove }, write) =>
        showLeftPlan(write, babyId, (id, day) => id === mealToRemove.recipeId && day === mealToRemove.date),
      invalidatesTags: onceSaved(planTags),
    }),
  }),
})

export const {
  useGetMealPlanQuery,
  useLazyGetMealPlanQuery,
  useGetMealPlanRecipesForHomeQuery,
  useAddMealsToPlanMutation,
  useRemoveMealFromPlanMutation,
} = mealPlanApi
