/*
 * Checks what the slice keeps between looks at a baby's logs, by running the reducer directly. The
 * first test sends writes to a fake service and watches which of them mark the baby in `saved`;
 * the others feed `reactionsSorted` and `reactionsAnswered` by hand. Much depends on the order of
 * moments, `asOf` for the logs and `allergiesAsOf` for the allergies: an older answer must not
 * undo a newer one.
 */
import type { Middleware } from '@reduxjs/toolkit'
import { recipesApi, trackerApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import { allergiesOf, sortReactions, suspectsOf } from '@/model/allergens'
import { openReactionsReducer, reactionsAnswered, reactionsSorted } from './slice'

const { createLog, createLogs, editLog } = trackerApi.endpoints
const { logCustomizedRecipe, updateRecipeLog } = recipesApi.endpoints

const babyId = 'mia'
const none = { type: '' }
const moment = { calendarKey: '2027-01-01', ts: 1 }
const food = { babyId, foodId: 'peanut', notes: '', favourite: false, tryAgain: false, ...moment }

/** Every way in which the pages, sheets and wizards of both experiences store a reaction. */
const ways = {
  'a food': (reactions: string[]) => createLog.initiate({ ...food, reactions }),
  'several foods': (reactions: string[]) =>
    createLogs.initiate({
      babyId,
      logs: [
        { ...food, reactions: [] },
        { ...food, reactions },
      ],
    }),
  'a corrected food': (reactions: string[]) =>
    editLog.initiate({
      babyId,
      foodId: 'peanut',
      trackerId: 'log-1',
      log: { notes: '', reactions: ['Cough', ...reactions], ...moment },
      added: reactions,
    }),
  'a meal': (reactions: string[]) => logCustomizedRecipe.initiate({ babyId, recipeId: 'stew', reactions, ...moment }),
  'a corrected meal': (reactions: string[]) =>
    updateRecipeLog.initiate({
      babyId,
      recipeId: 'stew',
      logId: 'meal-1',
      reactions: ['Cough', ...reactions],
      added: reactions,
    }),
}

it.each(Object.entries(ways))('asks about a reaction stored with %s, and about nothing else', async (_, write) => {
  let state = openReactionsReducer(undefined, none)
  // Feeds each action to the reducer before passing it on, so `state` follows the writes without
  // the app's store.
  const follow: Middleware = () => (next) => (action) => {
    state = openReactionsReducer(state, action as { type: string })
    return next(action)
  }
  // Read anew at each request, so changing it below decides whether the next write is refused.
  let status = 200
  const answer = { baby: { id: babyId }, food: { id: 'peanut' }, log: { id: 'log-1' } }
  const { store } = startFakeService(() => ({ status, body: answer }), follow)
  const dispatch = store.dispatch as (action: unknown) => Promise<unknown>

  // Nothing is added here. The two corrections still hold "Cough", so `saved` stays empty only if
  // they are judged by `added` and not by all their reactions.
  await dispatch(write([]))
  expect(state.saved).toEqual({})
  status = 400
  await dispatch(write(['Hives']))
  expect(state.saved).toEqual({})
  status = 200
  await dispatch(write(['Hives']))
  expect(Object.keys(state.saved)).toEqual([babyId])
})

/** What the keeper tells of the logs. */
const sorted = (now: Partial<Parameters<typeof reactionsSorted>[0]>, before = openReactionsReducer(undefined, none)) =>
  openReactionsReducer(before, reactionsSorted({ babyId, asOf: 5, allergiesAsOf: 5, ...now }))

it('doesn’t go back to what older logs held, which come first after a restart', () => {
  const open = [{ name: 'log-1 Hives', allergens: ['peanut'] }]
  const seen = sorted({ open, asOf: 2 })
  // 1 is before the 2 already held, so the empty list must not remove the open reaction.
  expect(sorted({ open: [], asOf: 1 }, seen)).toEqual(seen)
  const answered = openReactionsReducer(seen, reactionsAnswered({ babyId, reactions: open }))
  expect(answered.byBaby[babyId]).toMatchObject({ open: [], answers: ['log-1 Hives 1imd69t'] })

  // Unless the later ones are from a clock that has been set back since.
  const wrong = sorted({ open: [], asOf: Date.now() + 60_000 })
  // The moment held lies a minute ahead of the clock, so the smaller one has to win; otherwise no
  // look would count until the clock caught up.
  const right = sorted({ open, asOf: Date.now() }, wrong)
  expect(right.byBaby[babyId]).toMatchObject({ open })
})

it('keeps an equal list, so that no mark is drawn again for it', () => {
  const seen = sorted({ open: [{ name: 'log-1 Hives', allergens: ['peanut'] }] })
  // The look is newer and its array is another object, but the held one stays, since selectors
  // compare by reference.
  const renewed = sorted({ open: [{ name: 'log-1 Hives', allergens: ['peanut'] }], asOf: 6 }, seen)
  expect(renewed.byBaby[babyId]?.open).toBe(seen.byBaby[babyId]?.open)
})

it('keeps what is known while nobody knows what is in one of the foods', () => {
  const egg = { name: 'log-1 Hives', allergens: ['egg'] }
  const peanut = { name: 'log-2 Hives', allergens: ['peanut'] }
  const seen = sorted({ open: [egg], unsaved: ['sesame'] })

  // After a restart the same logs say nothing new.
  expect(sorted({ open: [egg], unknown: ['log-0 Hives'] }, seen).byBaby[babyId]).toEqual({
    open: [egg],
    unsaved: [],
    answers: [],
    asOf: 5,
    allergiesAsOf: 5,
  })

  // 6 is newer than 5, so peanut is added; but with a food still unknown, the sesame from before
  // stays although this look doesn't name it.
  const partial = sorted({ open: [egg, peanut], unknown: ['log-3 Hives'], asOf: 6 }, seen).byBaby[babyId]
  expect(partial).toMatchObject({ open: [egg, peanut], unsaved: ['sesame'], isPartial: true })

  // What waits on the device can be unknown, too, and makes the result partial even when the logs
  // are no newer.
  expect(sorted({ open: [egg], isUnsavedUnknown: true }, seen).byBaby[babyId]).toMatchObject({ isPartial: true })

  // Neither older logs nor missing ones hold up what waits on the device.
  for (const logs of [{ open: [], asOf: 1 }, {}])
    expect(sorted({ ...logs, unsaved: ['milk'] }, seen).byBaby[babyId]).toMatchObject({
      open: [egg],
      unsaved: ['milk'],
      asOf: 5,
    })
  // Without a list of logs the 5 handed in isn't taken: `asOf` stays 0, so the logs don't count as
  // looked through.
  expect(sorted({ unsaved: ['milk'] }).byBaby[babyId]).toMatchObject({ unsaved: ['milk'], asOf: 0 })
})

/** What a phone suspects after some looks at the same logs: when it looked, and the allergies with the moment they were asked for. */
it.each([
  ['nothing as long as an allergy explains the reaction', [[10, 5, 'egg']], []],
  [
    'nothing once the allergy was known after it, whatever is tried anew later',
    [
      [10, 5, 'egg'],
      [20, 15, 'egg'],
      [30, 25],
    ],
    [],
  ],
  [
    'what was begun anew before the reaction',
    [
      [10, 5, 'egg'],
      [20, 15],
    ],
    ['egg'],
  ],
  [
    'the same after an old answer that comes late',
    [
      [10, 5, 'egg'],
      [20, 9, 'egg'],
      [30, 25],
    ],
    ['egg'],
  ],
  [
    'only what else may have caused it, once the allergy is tried anew',
    [
      [10, 5, 'egg'],
      [20, 15, 'egg'],
      [30, 25],
    ],
    ['dairy'],
    ['egg', 'dairy'],
  ],
] as [string, [number, number, string?][], string[], string[]?][])(
  'suspects %s',
  (_, looks, suspects, allergens = ['egg']) => {
    // The log is first seen at 10. Allergies asked for at 15 are later, so egg explains it for
    // good and isn't suspected at 30. Those asked for at 9 are earlier and settle nothing, so egg
    // is suspected once the allergy is gone.
    const hives = { id: 'log-1', reactions: ['Hives'], allergens }
    let state = openReactionsReducer(undefined, none)
    for (const [now, allergiesAsOf, allergen] of looks) {
      jest.spyOn(Date, 'now').mockReturnValue(now)
      const allergies = allergiesOf(allergen ? [allergen] : [])
      // Each look gets the answers that the ones before it left in the state, so the looks of a
      // row have to run in order.
      const found = sortReactions([hives], state.byBaby[babyId]?.answers ?? [], allergies)
      state = sorted({ ...found, asOf: now, allergiesAsOf }, state)
    }
    expect(suspectsOf(state.byBaby[babyId]?.open ?? [])).toEqual(suspects)
  },
)
