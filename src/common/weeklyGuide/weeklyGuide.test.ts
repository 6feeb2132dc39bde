/*
 * Runs the reducer without a store, carrying the state from one mark to the next.
 */
import { guideReducer, trackRecipe } from './slice'

test('a recipe has one mark for each week and baby, which the same press takes back', () => {
  const marks = ['cooked', 'skipped', 'skipped'] as const
  let state = guideReducer(undefined, { type: '' })
  const mark = (status: 'cooked' | 'skipped', weekId = 'w1', identifier = 'mia') => {
    state = guideReducer(state, trackRecipe({ identifier, recipe: { recipeId: 'soup', weekId, status } }))
    return state.stored.mia?.recipesStatus.map((recipe) => `${recipe.weekId} ${recipe.status}`)
  }
  // The same recipe in another week and for another baby: both marks must outlast the presses
  // below.
  mark('cooked', 'w0')
  mark('cooked', 'w1', 'leo')
  // The third press repeats the second, so it removes the mark.
  expect(marks.map((status) => mark(status))).toEqual([
    ['w0 cooked', 'w1 cooked'],
    ['w0 cooked', 'w1 skipped'],
    ['w0 cooked'],
  ])
  expect(state.stored.leo?.recipesStatus).toHaveLength(1)
})
