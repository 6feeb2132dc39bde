/*
 * Sends the slice's mutations one after another to a fake service that answers them alike, and
 * compares the names of those that failed or weren't sent exactly once. The writes are read from
 * the slice while the file loads, so a new endpoint joins by itself, as long as `argument` holds
 * the fields it reads. The last test is about answers that lack what the app goes on with.
 */
import { apiSlice, exportApi, recipesApi, stagesApi, trackerApi } from '..'
import { startFakeService } from '../fakeService'

/** Whatever a write is given, by the name under which it looks for it. */
const argument = {
  ...{ babyId: 'mia', id: 'mia', foodId: 'egg', recipeId: 'stew', skillId: 's1', serieId: 'e1', chapterId: 'first' },
  ...{ itemId: 'i1', listId: 'l1', logId: 'log-1', trackerId: 'log-1', noteId: 'n1', allergen: 'egg' },
  ...{ ts: 5, calendarKey: '2027-01-01', completedAt: '2027-01-01T08:00:00Z', notes: 'Half', reactions: ['Hives'] },
  ...{ listTitle: 'Tea', recipeIds: [], logs: [], recipes: [], items: [], newMeals: [], earlierLogIds: [], added: [] },
  ...{ food: { id: 'egg' }, log: {}, before: {}, data: {}, mealToRemove: {} },
  body: { recipes: [], foods: [], customItems: [], itemIds: [] },
}
const namesBabyAlone = ['deleteBaby', 'markIntroAsRead']

type Initiate = typeof trackerApi.endpoints.deleteLog.initiate
/**
 * `useMutation` is there on mutations alone, which leaves the queries out. `exportLogs` is tried
 * by itself below, against a page.
 */
const writes = Object.entries(apiSlice.endpoints as Record<string, { initiate: Initiate }>)
  .filter(([name, endpoint]) => 'useMutation' in endpoint && name !== 'exportLogs')
  .map(([name, { initiate }]) => ({
    name,
    write: () => initiate((namesBabyAlone.includes(name) ? 'mia' : argument) as Parameters<Initiate>[0]),
  }))

const listOf = (title: string) => [{ babyId: { S: 'mia' }, listId: { S: 'l1' }, listTitle: { S: title } }]

/** Sends every write to a service that answers all of them alike. Which fail, and which are sent more than once? */
async function sendAll(answer: { status?: number; body?: unknown; text?: string }) {
  // No lookup finds the new list here: the stored one is called Breakfast, while the write asks
  // for Tea. Other lookups get a 404. The write then keeps the answer it got.
  const { store, calls } = startFakeService(({ call }) => {
    if (!call.startsWith('GET')) return answer
    return call.endsWith('/lists') ? { body: listOf('Breakfast') } : { status: 404 }
  })
  const failed: string[] = []
  const repeated: string[] = []
  for (const { name, write } of writes) {
    const sent = () => calls().filter((call) => !call.startsWith('GET')).length
    // The calls of earlier writes are in the count too, so the writes have to go one at a time.
    const before = sent()
    const { error } = await store.dispatch(write())
    if (error) failed.push(name)
    if (sent() !== before + 1) repeated.push(name)
  }
  return { failed, repeated }
}

// Half a record can't be parsed, but its status is below 300 and it doesn't start with `<`, so it
// counts as taken.
it.each([
  ['nothing', { status: 204, text: '' }],
  ['an empty body', { text: '' }],
  ['an empty record', { body: {} }],
  ['null', { body: null }],
  ['an empty list', { body: [] }],
  ['a word', { text: 'OK' }],
  ['half a record', { text: '{"id":"ba' }],
])('a write is done, and sent once, when the service answers %s', async (_, answer) => {
  expect(await sendAll(answer)).toEqual({ failed: [], repeated: [] })
})

// This holds for removals too: a 404 with a mere text isn't the service's word that something is
// gone.
it.each([
  ['says no in a record', { body: { success: false, message: 'No' } }],
  ['refuses in a word', { status: 400, text: 'No' }],
  ['can’t be found by a gateway', { status: 404, text: 'default backend - 404' }],
  ['can’t be found by a gateway that says nothing', { status: 404, text: '' }],
])('no write is done when the service %s', async (_, answer) => {
  expect(await sendAll(answer)).toEqual({ failed: writes.map(({ name }) => name), repeated: [] })
})

it('takes no page for an answer that somebody else has sent', async () => {
  const page = { text: '<!doctype html><title>Welcome to our network</title>' }
  // `repeated` is left out: what can't be parsed counts as lost, and a PUT is then sent a second
  // time.
  const { failed } = await sendAll(page)
  expect(failed).toEqual(writes.map(({ name }) => name))
  const { store } = startFakeService(() => page)
  expect(await store.dispatch(exportApi.endpoints.exportLogs.initiate('mia'))).toHaveProperty('error')
})

const stored = {
  'GET /v2/babies/data': [{ id: 'nora', name: 'Nora', dob: '' }],
  'GET /v2/recipes/mia/lists': listOf('Supper'),
  'GET /v3/recipes/mia/all-logs': {
    recipes: [{ recipeId: 'soup', logs: [{ id: 'a', customFoodIds: [{ id: 'leek' }] }] }],
  },
}
/**
 * With no earlier logs, log `a` of the soup counts as the new one, and its foods become the
 * answer.
 */
const meal = { babyId: 'mia', recipeId: 'soup', earlierLogIds: [] }

it.each([
  ['the id of a new baby', stagesApi.endpoints.createBabyV3.initiate({ name: 'Nora', dob: '' }), { id: 'nora' }],
  [
    'the id of a new list',
    recipesApi.endpoints.createList.initiate({ ...argument, listTitle: 'Supper' }),
    { listId: 'l1' },
  ],
  ['the foods of a meal', trackerApi.endpoints.logRecipe.initiate(meal), [{ food: { id: 'leek' } }]],
] as const)('looks up %s that the answer doesn’t tell', async (_, write, told) => {
  // A POST has no entry in `stored`, so it succeeds without telling anything, and the second call
  // is the lookup.
  const { store, calls } = startFakeService(({ call }) => ({ body: stored[call as keyof typeof stored] }))
  expect(await store.dispatch(write as ReturnType<Initiate>)).toMatchObject({ data: told })
  expect(calls()).toHaveLength(2)
})
