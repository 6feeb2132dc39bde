/*
 * Checks when `markCooked` sends a meal to the service and when it settles for the log that is
 * there. The fake service answers with the chapter as it is now and with the meal's logs, and the
 * recorded calls show whether the mark was sent.
 */
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { markCooked } from './markCooked'

const MARK = 'POST /v1/orvanta/ada/done-recipe'
const HOUR = 60 * 60

const meal = (isDone = false) => ({ sys: { id: 'soup' }, title: 'Soup', isDone })
const chapter = (...recipes: ReturnType<typeof meal>[]) => ({ sys: { id: 'first' }, title: 'First', recipes })
/**
 * A series holds its meals apart from the chapter's own, and a done one stays listed with
 * `isDone`.
 */
const serie = (isDone: boolean) => ({ ...chapter(), currentSerie: { recipes: [meal(isDone)] } })

// Columns: the case, the chapter as the page showed it, the chapter now, the hours since the meal
// was logged (undefined for no log), and whether the mark is sent.
it.each([
  ['is open still', chapter(meal()), chapter(meal()), 0, true],
  ['the other parent has marked meanwhile', chapter(meal()), chapter(), 1, false],
  ['they have marked for a series', serie(false), serie(true), 1, false],
  ['they have ended a series with', serie(false), chapter(), 1, false],
  ['was done before', serie(true), serie(true), 1, true],
  ['they have discarded', chapter(meal()), chapter(), undefined, true],
  ['they have discarded, cooked last month', chapter(meal()), chapter(), 30 * 24, true],
])('logs a meal unless it is logged already: one that %s', async (_, shown, now, hoursAgo, isSent) => {
  // Logs count in seconds. One hour ago is within the day that `markCooked` looks back; 30 * 24 =
  // 720 hours is not, so that meal is sent again.
  const ts = Math.floor(Date.now() / 1000) - (hoursAgo ?? 0) * HOUR
  const log = { id: 'meal-1', ts, customFoodIds: [{ id: 'leek', title: 'Leek' }] }
  const answers: Record<string, unknown> = {
    'GET /v1/orvanta/ada/current': now,
    'GET /v3/recipes/ada/all-logs': { recipes: hoursAgo === undefined ? [] : [{ recipeId: 'soup', logs: [log] }] },
    [MARK]: [{ food: { id: 'leek' } }],
  }
  const { store, calls } = startFakeService(({ call }) => ({ body: answers[call] }))
  provideStore(store as unknown as AppStore)
  const { data } = await markCooked({ babyId: 'ada', recipeId: 'soup', shown, earlierLogIds: [] })
  // The log and the service's answer name the same food, so the result is alike either way and
  // only the calls tell the two apart.
  expect(data).toMatchObject([{ food: { id: 'leek' } }])
  expect(calls().includes(MARK)).toBe(isSent)
})

// The refused question about the chapter ends it: an error comes back before the mark is reached.
it('sends nothing as long as nobody can tell', async () => {
  const { store, calls } = startFakeService(() => ({ status: 400 }))
  provideStore(store as unknown as AppStore)
  const { data } = await markCooked({ babyId: 'ada', recipeId: 'soup', shown: chapter(meal()), earlierLogIds: [] })
  expect(data).toBeUndefined()
  expect(calls()).not.toContain(MARK)
})
