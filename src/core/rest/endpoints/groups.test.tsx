/*
 * Runs the endpoint groups on a real store against a fake service and checks what is asked, what
 * is cached and what is undone. The service answers from a shared table of calls, and a test can
 * make it refuse writes or do something in the middle of one. Many expectations count calls, so
 * the slices depend on the exact order of the dispatches before them. The optimistic writes are
 * read from the store before their promise settles.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { resetAuth, setTokens } from '@/core/session'
import { startFakeService } from '../fakeService'
import { path } from '../path'
import { babiesApi } from './babiesApi'
import { progressApi, useGetProgressQuery } from './progressApi'
import { isListSaved, recipesApi } from './recipesApi'
import { stagesApi } from './stagesApi'
import { trackerApi } from './trackerApi'
import { useOrvantaVersion } from './useOrvantaVersion'

type Entry = { M: object }

const log = (fields: object = {}): Entry => ({ M: { notes: { S: 'Liked it' }, tryAgain: { BOOL: false }, ...fields } })
/**
 * Three cases of time: banana's log has it in seconds, egg's log b has the same moment in
 * milliseconds, and log c has none.
 */
const logs = () => ({
  foods: [
    { babyId: 'mia', foodId: 'banana', logs: { a: log({ ts: { N: '1700000000' } }) } },
    { babyId: 'mia', foodId: 'egg', logs: { b: log({ ts: { N: '1700000000000' } }), c: log() } },
  ],
})

/**
 * Keys are the method and the full address, query string included. Tests further down add entries,
 * which stay for the tests after them.
 */
const answers: Record<string, unknown> = {
  'GET /v2/babies/mia/logs': logs(),
  'GET /v2/recipes/mia/favourites': [{ S: 'r1' }, { S: 'r2' }, { S: 'r3' }],
  'GET /v2/recipes/mia/lists': [{ babyId: { S: 'mia' }, listId: { S: 'l1' }, listTitle: { S: 'Breakfast' } }],
}

/** Refuses every write while `refuses` is set; other calls answer from the table. */
function start() {
  // Both are looked up at the time of a write, so a test can change them after the start and
  // between two writes.
  const service = { refuses: false, whileWriting: () => {} }
  const started = startFakeService(async ({ call }) => {
    if (call.startsWith('GET')) return { body: answers[call] ?? {} }
    // Holds the answer back for a turn, so that a change shown at once is in the store before
    // whileWriting runs.
    await new Promise(setImmediate)
    service.whileWriting()
    return service.refuses ? { status: 409 } : { body: answers[call] }
  })
  return { ...started, service }
}

const { getLogsForBaby, deleteLog, editLog } = trackerApi.endpoints
const {
  getRecipeFavourites,
  getLists,
  createRecipeFavourite,
  deleteRecipeFavourite,
  createList,
  editList,
  deleteList,
} = recipesApi.endpoints

it('rests without a session or a baby and asks once both are there', async () => {
  const { store, calls } = start()
  // The other tests ask without handing over tokens, so here the session has to be dropped first.
  store.dispatch(resetAuth())
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { rerender } = renderHook(({ babyId }: { babyId: string }) => useGetProgressQuery({ babyId }), {
    wrapper,
    initialProps: { babyId: '' },
  })
  act(() => {
    store.dispatch(setTokens({ idToken: 'first', accessToken: 'access', refreshToken: '' }))
  })
  // Now there is a session but babyId is still empty, which alone must keep the hook at rest.
  expect(calls()).toEqual([])
  rerender({ babyId: 'mia' })
  await waitFor(() => expect(calls()).toEqual(['GET /v3/progress/mia']))
})

it('takes a baby for one on the older experience until the service names another, which then holds', async () => {
  let flags: object | null = {}
  const { store } = startFakeService(() => ({ body: flags }))
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useOrvantaVersion('mia'), { wrapper })
  await waitFor(() => expect(result.current).toBe('v2'))
  // The loop assigns the outer variable that the service reads. After v3 has come, neither null,
  // v1, a null body nor an empty object may change the result. forceRefetch is needed, as the
  // cached flags would otherwise be used.
  for (flags of [{ orvantaVersion: 'v3' }, { orvantaVersion: null }, { orvantaVersion: 'v1' }, null, {}]) {
    await act(() => store.dispatch(stagesApi.endpoints.getFlags.initiate('mia', { forceRefetch: true })))
    expect(result.current).toBe('v3')
  }
})

// As a whole segment, a dot or two would be resolved away by URL rules and an empty one would
// leave the address of the collection, so these throw.
it.each(['', '.', '..'])('lets no id lead a request elsewhere: "%s"', (id) => {
  expect(() => path`/v2/babies/${id}`).toThrow()
  // With more text around them they are harmless: for the id ".." the segment becomes "..%2F..",
  // whose encoded slash keeps it one segment.
  expect(path`/v2/babies/${`${id}/..`}`).toMatch(/^\/v2\/babies\/\.*%2F\.\.$/)
})

it('gives old logs their day', async () => {
  const { store } = start()
  const { data } = await store.dispatch(getLogsForBaby.initiate('mia'))
  const days = data?.foods.flatMap((food) => Object.values(food.logs).map((entry) => entry.M.calendarKey?.S))
  // 1700000000 seconds is 22:13 UTC on 14 November 2023, hence the 14th or 15th by time zone. The
  // log in milliseconds must give the same day, and the one without a time gets none.
  expect(days).toEqual([expect.stringMatching(/^2023-11-1[45]$/), days?.[0], undefined])
})

it('refreshes everything that shows what a baby ate after a write, and nothing after a refused one', async () => {
  const { store, service, calls } = start()
  // The subscriptions made by initiate are kept on purpose: invalidated queries are asked again
  // only while somebody subscribes to them.
  await store.dispatch(progressApi.endpoints.getProgress.initiate({ babyId: 'mia' }))
  await store.dispatch(getLogsForBaby.initiate('mia'))
  const write = { babyId: 'mia', skillId: 's', recipeId: 'r', completedAt: '' }
  const refreshed = ['GET /v3/progress/mia', 'GET /v2/babies/mia/logs']

  service.refuses = true
  await store.dispatch(stagesApi.endpoints.markRecipeAsDoneV3.initiate(write))
  // Gives a wrong refresh the time to start; without it the check for no calls would prove little.
  await new Promise(setImmediate)
  // Two reads and the refused write make three calls, so anything from index 3 on would be a
  // refresh.
  expect(calls().slice(3)).toEqual([])
  service.refuses = false
  await store.dispatch(stagesApi.endpoints.markRecipeAsDoneV3.initiate(write))
  // The accepted write is call 3, and its two refreshes follow in either order.
  await waitFor(() => expect(calls().slice(4).sort()).toEqual(refreshed.sort()))
  // The service may have done what it can't tell of any more.
  service.whileWriting = () => {
    throw new TypeError('Failed to fetch')
  }
  // The thrown error stands for a connection lost during the write. Unlike the 409 it leaves the
  // outcome open, so the queries must be read again. arrayContaining leaves room for further
  // calls.
  await store.dispatch(stagesApi.endpoints.markRecipeAsDoneV3.initiate(write))
  await waitFor(() => expect(calls().slice(7)).toEqual(expect.arrayContaining(refreshed)))
})

it.each([
  ['an allergen changes', stagesApi.endpoints.retryAllergenV3.initiate({ babyId: 'mia', allergen: 'Egg' })],
  ['an allergy is declared', babiesApi.endpoints.updateBaby.initiate({ id: 'mia', allergens: ['Egg'] })],
] as const)(
  'refreshes what is offered for every skill of a baby when %s, and for no other baby',
  async (_why, write) => {
    const { store, calls } = start()
    for (const [babyId, skillId] of [
      ['mia', 's1'],
      ['mia', 's2'],
      ['leo', 's1'],
    ] as const) {
      await store.dispatch(
        stagesApi.endpoints.getMeals.initiate({ babyId, skillId, foodIds: ['a', 'b'], noSkillFoodIds: [] }),
      )
    }
    // The ids are joined by a comma, encoded as %2C, and the empty noSkillFoodIds adds no
    // parameter.
    const query = '?locale=en-US&foodIds=a%2Cb'
    // A new name has no bearing on meals. Were they refreshed for it, the extra calls would upset
    // the slice below.
    await store.dispatch(babiesApi.endpoints.updateBaby.initiate({ id: 'mia', name: 'Mia Rose' }))
    await store.dispatch(write as ReturnType<typeof babiesApi.endpoints.updateBaby.initiate>)
    // Three reads, the renaming and the write make five calls. What follows must be the two skills
    // of mia and nothing for leo.
    await waitFor(() =>
      expect(calls().slice(5)).toEqual([
        `GET /v3/orvanta/mia/meals/s1${query}`,
        `GET /v3/orvanta/mia/meals/s2${query}`,
      ]),
    )
  },
)

it('offers the food of each series as a new allergen food', async () => {
  const allergenFood = { id: 'egg', title: 'Whole  Egg', foodTypeCollection: { items: [] }, featureImage: null }
  // The second series has no food and must offer none. The title's double space must become a
  // single hyphen in the slug.
  answers['GET /v3/orvanta/mia/foods-and-series/s1?locale=en-US'] = {
    series: [{ sys: { id: 'serie-egg' }, allergenFood }, { sys: { id: 'serie-soy' } }],
  }
  const { store } = start()
  const offered = stagesApi.endpoints.getFoodsAndSeries.initiate({ babyId: 'mia', skillId: 's1' })
  expect((await store.dispatch(offered)).data?.newAllergenFoods).toEqual([
    expect.objectContaining({ sys: { id: 'egg' }, slug: 'whole-egg', serieId: 'serie-egg' }),
  ])
})

describe('writes that show at once', () => {
  const change = { ts: 1, notes: 'Loved it', reactions: [], calendarKey: '2024-01-02', tryAgain: true }

  const mia = { babyId: 'mia' }
  const egg = { ...mia, foodId: 'egg' }

  // Each row names the change, the query whose cached answer it touches, and the write. The write
  // is wrapped in a function so that it is made inside the test.
  it.each([
    ['a deleted log', getLogsForBaby, () => deleteLog.initiate({ ...egg, id: 'b' })],
    ['an edited log', getLogsForBaby, () => editLog.initiate({ ...egg, trackerId: 'b', log: change, added: [] })],
    ['a new favourite', getRecipeFavourites, () => createRecipeFavourite.initiate({ ...mia, recipeId: 'r9' })],
    ['a lost favourite', getRecipeFavourites, () => deleteRecipeFavourite.initiate({ ...mia, recipeId: 'r2' })],
    ['a new list', getLists, () => createList.initiate({ ...mia, listTitle: 'Dinner', recipeIds: ['r1'] })],
    ['a renamed list', getLists, () => editList.initiate({ ...mia, listId: 'l1', listTitle: 'Tea' })],
    ['a deleted list', getLists, () => deleteList.initiate({ ...mia, listId: 'l1' })],
  ] as [string, typeof getLists, () => ReturnType<typeof deleteList.initiate>][])(
    'takes back %s that the service refuses',
    async (_name, query, write) => {
      const { store, service } = start()
      service.refuses = true
      const data = () => query.select('mia')(store.getState()).data
      await store.dispatch(query.initiate('mia'))
      const before = data()
      const written = store.dispatch(write())
      // The write isn't awaited yet, so a difference here can only come from the change shown at
      // once.
      expect(data()).not.toEqual(before)
      await written
      // The order counts as well: r2, taken from the middle of the favourites, has to return to
      // its place.
      expect(data()).toEqual(before)
    },
  )

  it('knows a new list by the id that the service gave it, before the lists are read again', async () => {
    const { store, service } = start()
    await store.dispatch(getLists.initiate('mia'))
    answers['POST /v2/recipes/mia/lists'] = { listId: 'l9' }
    const ids = () => getLists.select('mia')(store.getState()).data?.map(isListSaved)
    // While the request is on its way the new list is already last, but not yet counted as saved.
    service.whileWriting = () => expect(ids()?.at(-1)).toBe(false)
    await store.dispatch(createList.initiate({ ...mia, listTitle: 'Dinner', recipeIds: ['r1'] }))
    // Has to be read straight after the write: the table still answers with l1 alone, so a
    // finished new read would have dropped l9.
    expect(getLists.select('mia')(store.getState()).data?.at(-1)).toMatchObject({ listId: 'l9', recipeIds: ['r1'] })
  })

  it('undoes by id when the answer has changed meanwhile', async () => {
    const { store, service } = start()
    service.refuses = true
    await store.dispatch(getRecipeFavourites.initiate('mia'))
    service.whileWriting = () => {
      // Replaces the cached list during the write, with r9 now third. Undoing by position or by
      // restoring the earlier list would lose r7 and r8; undoing by id removes r9 alone.
      store.dispatch(recipesApi.util.updateQueryData('getRecipeFavourites', 'mia', () => ['r7', 'r8', 'r9', 'r1']))
    }
    await store.dispatch(createRecipeFavourite.initiate({ babyId: 'mia', recipeId: 'r9' }))
    expect(getRecipeFavourites.select('mia')(store.getState()).data).toEqual(['r7', 'r8', 'r1'])
  })

  it('leaves unset fields of an edited log and cached reactions alone', async () => {
    const { store } = start()
    await store.dispatch(getLogsForBaby.initiate('mia'))
    // Not awaited, so that the next line sees the edit as shown at once, before any answer.
    void store.dispatch(editLog.initiate({ babyId: 'mia', foodId: 'egg', trackerId: 'c', log: change, added: [] }))
    const { data } = getLogsForBaby.select('mia')(store.getState())
    // Log c had neither a day nor reactions, and the edit brings a day and an empty list of
    // reactions: neither field may appear.
    expect(data?.foods[1]?.logs.c).toEqual({ M: { notes: { S: 'Loved it' }, tryAgain: { BOOL: false } } })
  })
})
