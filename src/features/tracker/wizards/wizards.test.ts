/*
 * Replays lists of actions through the reducers of the meal, food and note logs, without a store,
 * and looks at the state they end in. The main concern is what survives when a meal or a food is
 * taken out and chosen again. The last test checks how days are counted in whatever time zone it
 * runs.
 */
import { ownFood } from '@/model/foods'
import { begun, daysFromToday } from './begun'
import {
  initializeTrackerFoodLog,
  setTrackerFoodNotes,
  setTrackerSelectedFoods,
  trackerFoodLogReducer,
} from './foodLog'
import {
  eatenFoods,
  foodsOfMeal,
  initializeTrackerMealLog,
  setTrackerMealFoods,
  setTrackerMealNotes,
  setTrackerSelectedMeals,
  toggleTrackerMealFood,
  trackerMealLogReducer,
} from './mealLog'
import { addTrackerNote, removeTrackerNote, trackerNoteLogReducer, updateTrackerNote } from './noteLog'

const food = (id: string) => ({ id, title: id })
const soup = { id: 'soup', title: 'Soup', foods: [food('carrot'), food('leek')] }
const toast = { id: 'toast', title: 'Toast', foods: [food('bread')] }

it('keeps what was said of a meal while others come and go', () => {
  // The explicit `undefined` makes the first action meet the initial state of the slice; without
  // it `reduce` would take that action for the state.
  const run = (...actions: Parameters<typeof trackerMealLogReducer>[1][]) =>
    actions.reduce(trackerMealLogReducer, undefined) as ReturnType<typeof trackerMealLogReducer>
  const eaten = (state: ReturnType<typeof run>) =>
    state.selectedMeals.map((meal) => eatenFoods(state, meal).map(({ id }) => id))

  // The foods of a chosen meal start as eaten, so each toggle takes one out. Soup ends with none,
  // and choosing toast beside it must not bring them back.
  const left = [
    initializeTrackerMealLog(begun('2026-05-04', 'mia')),
    setTrackerSelectedMeals([soup]),
    toggleTrackerMealFood({ mealId: 'soup', foodId: 'carrot' }),
    toggleTrackerMealFood({ mealId: 'soup', foodId: 'leek' }),
    setTrackerMealNotes({ mealId: 'soup', notes: 'Only the broth' }),
    setTrackerSelectedMeals([soup, toast]),
  ]
  expect(eaten(run(...left))).toEqual([[], ['bread']])

  const own = [ownFood('Chives'), ownFood('Croutons')]
  // Sets the eaten foods of the soup outright: leek returns, carrot stays out, and two foods of
  // the parent's own join them.
  const more = [...left, setTrackerMealFoods({ mealId: 'soup', foods: [food('leek'), ...own] })]
  expect(eaten(run(...more))[0]).toEqual(['leek', ...own.map(({ id }) => id)])

  // Taking the soup out resets what was eaten to its own two foods. The added ones are still
  // offered, which makes four in `foodsOfMeal`, and the note stays.
  const back = run(...more, setTrackerSelectedMeals([toast]), setTrackerSelectedMeals([soup]))
  expect(eaten(back)).toEqual([['carrot', 'leek']])
  expect(foodsOfMeal(back, soup)).toHaveLength(4)
  expect(back.notesByMeal.soup).toBe('Only the broth')
})

it('keeps what was said of a food that was taken out by mistake, until the log is stored or another begins', () => {
  const [egg, pear] = [food('egg'), food('pear')]
  const run = (...actions: Parameters<typeof trackerFoodLogReducer>[1][]) =>
    actions.reduce(trackerFoodLogReducer, undefined)?.selectedFoods
  // Egg is taken out after its note was written, then chosen again behind pear: the note returns,
  // and the order is that of the latest choice.
  const told = [
    initializeTrackerFoodLog(begun('2026-05-04', 'mia')),
    setTrackerSelectedFoods([egg, pear]),
    setTrackerFoodNotes({ foodId: 'egg', notes: 'Half' }),
    setTrackerSelectedFoods([pear]),
    setTrackerSelectedFoods([pear, egg]),
  ]
  expect(run(...told)).toEqual([pear, { ...egg, notes: 'Half' }])
  // Beginning a log drops the remembered note, even for the same day and baby.
  expect(run(...told, initializeTrackerFoodLog(begun('2026-05-04', 'mia')), setTrackerSelectedFoods([egg]))).toEqual([
    egg,
  ])
})

it('always has a note to write in, each with an id of its own', () => {
  // One note is added to the initial state, which already holds one, so there are two to tell
  // apart.
  let state = trackerNoteLogReducer(undefined, addTrackerNote())
  const [first, second] = state.notes.map(({ id }) => id)
  expect(first).not.toBe(second)
  state = trackerNoteLogReducer(state, updateTrackerNote({ id: second ?? '', text: 'b' }))
  state = trackerNoteLogReducer(state, removeTrackerNote(first ?? ''))
  expect(state.notes).toEqual([{ id: second, text: 'b' }])
  // Removing the last note leaves an empty one in its place.
  expect(trackerNoteLogReducer(state, removeTrackerNote(second ?? '')).notes).toMatchObject([{ text: '' }])
})

it('counts days from the beginning of the day in UTC', () => {
  const noon = new Date(2025, 0, 15, 12)
  const days = ['2025-01-13', '2025-01-15', '2025-01-17'].map((day) => daysFromToday(day, noon))
  // `getTimezoneOffset` is negative east of Greenwich, hence the sign: -120 minutes becomes 2
  // hours ahead.
  const hoursAhead = -new Date(2025, 0, 15).getTimezoneOffset() / 60
  // East of Greenwich a later day begins before it is a whole day later; in the West, or where it is still yesterday in
  // UTC, an earlier one begins less than a whole day earlier.
  const isEast = hoursAhead > 0 && hoursAhead <= 12
  // Two hours ahead, 17 January begins at 22:00 UTC on the 16th, less than two whole days after
  // the 15th began in UTC, which gives 1. Thirteen hours ahead, noon on the 15th is still the 14th
  // in UTC, so such zones count like the West.
  expect(days).toEqual(hoursAhead === 0 ? [-2, 0, 2] : isEast ? [-2, 0, 1] : [-1, 0, 2])
})
