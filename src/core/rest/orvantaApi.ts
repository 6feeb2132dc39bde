import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { MealLogs } from '@/model/logs'
import { apiSlice } from './apiSlice'
import { foundIn } from './ifLost'
import { path } from './path'
import { onceSaved, TRACKED_TAGS } from './tags'

type OfBaby = { babyId: string }
type OfAllergen = OfBaby & { allergen: string }

type OrvantaRecipe = { sys: { id: string }; title: string; isDone?: boolean }

/** The chapter that a baby is in, as far as screens read it. */
export type OrvantaItem = {
  recipes?: OrvantaRecipe[]
  /** The allergen series under way. */
  currentSerie?: { allergen: string; allergenImage?: string; recipes?: OrvantaRecipe[] }
}

/** One food of a meal as it was logged. */
export type OrvantaRecipeLog = { food: { id: string } }

type CookedMeal = OfBaby & {
  recipeId: string
  logRecipe: true
  /** The meal's logs from before the first try: an equal one among them is another meal. */
  earlierLogIds: readonly string[]
}

/** The guided path of the older experience. */
export const orvantaApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCurrentOrvantaItem: build.query<OrvantaItem, OfBaby>({
      query: ({ babyId }) => path`/v1/orvanta/${babyId}/current`,
      providesTags: (_answer, _error, { babyId }) => [{ type: 'OrvantaCurrentItem', id: babyId }],
    }),
    /** Answers the foods that were logged. */
    markRecipeAsDone: build.mutation<OrvantaRecipeLog[], CookedMeal>({
      query: ({ babyId, recipeId, logRecipe, earlierLogIds }) => ({
        url: path`/v1/orvanta/${babyId}/done-recipe`,
        method: 'POST',
        body: { recipeId, logRecipe },
        ifLost: foundIn(path`/v3/recipes/${babyId}/all-logs`, ({ recipes }: MealLogs) =>
          recipes
            .find((meal) => meal.recipeId === recipeId)
            ?.logs.find(({ id }) => !earlierLogIds.includes(id))
            ?.customFoodIds.map((food) => ({ food })),
        ),
      }),
      invalidatesTags: onceSaved<CookedMeal>(({ babyId }) => [
        { type: 'OrvantaCurrentItem', id: babyId },
        'OrvantaRecentMeals',
        { type: 'MealPlanRecipesForHome', id: babyId },
        'RecipeLogs',
        ...TRACKED_TAGS,
      ]),
    }),
    /** The article that introduces the baby's chapter. */
    markIntroAsRead: build.mutation<unknown, string>({
      query: (babyId) => ({ url: path`/v1/orvanta/${babyId}/read-intro`, method: 'POST', ifLost: 'repeat' }),
      invalidatesTags: onceSaved<string>((babyId) => [{ type: 'OrvantaCurrentItem', id: babyId }]),
    }),
    /** `allergen` as babies' records name it: "tree nut - pecan". */
    retryAllergen: build.mutation<unknown, OfAllergen>({
      query: ({ babyId, allergen }) => ({
        url: path`/v1/orvanta/${babyId}/retry-allergen`,
        method: 'POST',
        body: { allergen },
        ifLost: 'repeat',
      }),
      onQueryStarted: (retried, { queryFulfilled }) =>
        queryFulfilled.then(
          () => trackMixpanel(MIXPANEL_EVENTS.OrvantaRetryAllergen, retried),
          // Whoever asked hears of the refusal.
          () => {},
        ),
      invalidatesTags: onceSaved<OfAllergen>(({ babyId }) => [{ type: 'OrvantaCurrentItem', id: babyId }, 'Baby']),
    }),
  }),
})

export const { useGetCurrentOrvantaItemQuery, useMarkIntroAsReadMutation, useRetryAllergenMutation } = orvantaApi
