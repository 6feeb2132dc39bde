/*
 * Checks when the card stack returns to its first card after a meal turns completed. Each case
 * renders the hook with two meals, dispatches a write to a fake service, then rerenders with stew
 * completed and counts the calls of resetToFirst. A middleware runs the actions through the
 * cookedHere reducer, and the provided store shows that list, which is how the hook tells this
 * parent's writes from other changes.
 */
import type { Middleware } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import { type ItemStatus, recipesApi, stagesApi, trackerApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { reducers } from '../state'
import type { PathMeal } from './homeMeals'
import { useNextMeal } from './useNextMeal'

const babyId = 'mia'
const moment = { calendarKey: '2027-01-01', ts: 1 }
const place = { babyId, skillId: 'first', completedAt: '' }

const meals = (status: ItemStatus) =>
  ['soup', 'stew'].map((id) => ({
    ...({ sys: { id }, status: id === 'stew' ? status : 'not_completed' } as PathMeal),
    skillId: 'first',
  }))

const { markRecipeAsDoneV3 } = stagesApi.endpoints

it.each([
  ['this parent marks a meal', () => markRecipeAsDoneV3.initiate({ ...place, recipeId: 'stew' }), 1],
  ['they log it', () => recipesApi.endpoints.logCustomizedRecipe.initiate({ babyId, recipeId: 'stew', ...moment }), 1],
  [
    'they log several',
    () => trackerApi.endpoints.logRecipes.initiate({ babyId, recipes: [{ id: 'stew', ...moment }] }),
    1,
  ],
  ['the other parent has cooked one', () => ({ type: 'nothing' }), 0],
  ['it was for another baby', () => markRecipeAsDoneV3.initiate({ ...place, babyId: 'leo', recipeId: 'stew' }), 0],
  ['the meal was under way', () => markRecipeAsDoneV3.initiate({ ...place, recipeId: 'stew' }), 0, 'in_progress'],
] as const)(
  'returns to the first card, or stays, when %s',
  async (_, write, times, status: ItemStatus = 'not_completed') => {
    let cookedHere: string[] = []
    // Reduces the list before the action goes on. getState below reads the variable at each call,
    // so the hook sees the latest list and not the one from the start.
    const follow: Middleware = () => (next) => (action) => {
      cookedHere = reducers.cookedHere(cookedHere, action as { type: string })
      return next(action)
    }
    const { store } = startFakeService(() => ({ body: { success: true } }), follow)
    provideStore({ ...store, getState: () => ({ ...store.getState(), cookedHere }) } as unknown as AppStore)
    const resetToFirst = jest.fn()
    const { result, rerender } = renderHook(({ recipes }: { recipes: PathMeal[] }) => useNextMeal(babyId, recipes), {
      initialProps: { recipes: meals(status) },
    })
    // No stack is mounted, so the ref is filled by hand. Left null, the hook's optional call would
    // do nothing and the count would stay 0.
    result.current.current = { resetToFirst }

    await (store.dispatch as (action: unknown) => Promise<unknown>)(write())
    // Soup is not_completed in both renders, so only stew can count as finished.
    rerender({ recipes: meals('completed') })
    expect(resetToFirst).toHaveBeenCalledTimes(times)
  },
)
