/*
 * Drives the outbox of logs through the real store, with fetch answering from a table that each
 * test fills. The tests cover the life of an entry: kept when a send fails, replaced by later
 * words from the same form, left behind when its parent signs out, then looked up and sent again
 * or dropped. Much of it turns on the difference between a refused request and one whose answer
 * got lost, since the latter may have reached the service.
 */
import { markMaybeSent, putInOutbox, selectUnsavedReactions, sendFromOutbox } from '@/common/logging/outbox'
import { selectLeftBehind, selectUnstored } from '@/common/logging/outbox/forms'
import { lookAgain, sendAgain } from '@/common/logging/outbox/lookUp'
import type { ArgsOf, WriteName } from '@/common/logging/outbox/writes'
import { reactionsSorted } from '@/common/reactions/open/slice'
import { apiSlice } from '@/core/rest'
import { resetUser, setTokens, setUser } from '@/core/session'
import { persistor } from '@/core/store'
import { createAppStore } from './create'

/** By method and path; anything else is refused. */
let service: Record<string, unknown> = {}
/**
 * The calls in the order they left, as method and path. Tests empty it midway to look at one step
 * alone.
 */
let sent: string[] = []

/**
 * One store serves all the tests and isn't reset between them, so each has to end with nothing
 * kept.
 */
const { store } = createAppStore()
const signIn = (id: string) => {
  store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: 'refresh' }))
  store.dispatch(setUser({ id } as Parameters<typeof setUser>[0]))
}
/**
 * Entries whose form is gone and which can be sent from elsewhere. An entry with its form still
 * open shows up in kept() but not here.
 */
const left = () => selectLeftBehind(store.getState())
const kept = () => selectUnstored(store.getState())
const unsavedReactions = () => selectUnsavedReactions(store.getState(), 'mia')
/** What the keeper of reactions does with logs that were asked for at a moment. */
const lookThrough = (asOf: number) =>
  store.dispatch(reactionsSorted({ babyId: 'mia', open: [], unsaved: [], asOf, allergiesAsOf: asOf }))

beforeEach(() => {
  sent = []
  service = {}
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request
    const call = `${method} ${new URL(url).pathname}`
    sent.push(call)
    // A lost answer throws as fetch does without a connection, so the sender can't know whether
    // the log arrived. A call missing from the table gets a plain 500 instead.
    if (service[call] === 'lost') throw new TypeError('Failed to fetch')
    return new Response(JSON.stringify(service[call] ?? {}), { status: call in service ? 200 : 500 })
  })
  signIn('ana')
})
// Both hold timers, which would keep the finished run alive.
afterAll(async () => {
  store.dispatch(apiSlice.util.resetApiState())
  await persistor.flush()
  persistor.stop()
})

const day = { babyId: 'mia', calendarKey: '2027-01-01' }
const egg = { ...day, foodId: 'egg', ts: 5, notes: 'Half', reactions: ['Hives'] }
const typed = { form: 'log egg', title: 'Egg' }

it('keeps what was typed last until the service has it, for its own account', async () => {
  const created = { baby: { id: 'mia' }, food: { id: 'egg' }, log: { id: 'log-1' } }
  expect(await sendFromOutbox('createLog', egg, typed)).toHaveProperty('error')
  const changed = { ...egg, notes: 'All of it' }
  await sendFromOutbox('createLog', changed, typed)
  expect(kept()).toMatchObject([{ owner: 'ana', title: 'Egg', write: 'createLog', args: changed }])
  expect(unsavedReactions()).toMatchObject([{ foodId: 'egg', reactions: ['Hives'] }])
  // As long as the form is there, it is sent from there alone.
  expect(left()).toEqual([])

  // Signing out parts the entry from its form. It stays hidden from "leo" and turns up as left
  // behind when "ana" returns.
  store.dispatch(resetUser())
  signIn('leo')
  expect(left()).toEqual([])
  expect(unsavedReactions()).toEqual([])
  signIn('ana')
  expect(left()).toHaveLength(1)

  // The same form begins another log after that.
  service['POST /babies/mia/logs'] = created
  // With a ts of 9 this is a log of its own. Its success must not clear the entry with a ts of 5
  // that still waits.
  await sendFromOutbox('createLog', { ...egg, ts: 9 }, typed)
  expect(kept()).toMatchObject([{ args: changed }])

  const [first] = left()
  service['GET /v2/babies/data'] = [{ id: 'mia' }]
  service['GET /v2/babies/mia/logs'] = { foods: [] }
  sent = []
  expect(first && (await sendAgain(first))).toBe('stored')
  // The lookups before it find no such log, so exactly one POST follows.
  expect(sent.filter((call) => call.startsWith('POST'))).toHaveLength(1)
  expect(kept()).toEqual([])
})

it('lets no earlier words stand beside the last ones when the first answer got lost', async () => {
  service = { 'POST /babies/mia/logs': 'lost' }
  await sendFromOutbox('createLog', egg, typed)
  const changed = { ...egg, notes: 'All of it' }
  sent = []
  // Nobody can tell yet, so nothing is sent.
  expect(await sendFromOutbox('createLog', changed, typed)).toHaveProperty('error')
  // The first version may have arrived, so the service is asked for its logs first. That request
  // is refused here, and the new words stay in the outbox.
  expect(sent).toEqual([FOODS])

  const created = { baby: { id: 'mia' }, food: { id: 'egg' }, log: { id: 'log-2' } }
  // Now the lookup shows the first version stored as "a". It is deleted before the changed log is
  // posted, or both would stand side by side.
  service = { [FOODS]: foods('Half', ['Hives']), 'DELETE /babies/mia/logs/egg/a': {}, 'POST /babies/mia/logs': created }
  sent = []
  await sendFromOutbox('createLog', changed, typed)
  expect(sent.filter((call) => call !== FOODS)).toEqual(['DELETE /babies/mia/logs/egg/a', 'POST /babies/mia/logs'])
  expect(kept()).toEqual([])
})

it('takes an earlier version that arrived without its reaction for no more than that', async () => {
  service = { 'POST /babies/mia/logs': 'lost' }
  await sendFromOutbox('createLog', { ...egg, reactions: [] }, typed)
  // With the table empty the lookup fails, so the version with the reaction is kept while the fate
  // of the first one stays open.
  service = {}
  await sendFromOutbox('createLog', egg, typed)
  store.dispatch(resetUser())
  signIn('ana')

  const created = { baby: { id: 'mia' }, food: { id: 'egg' }, log: { id: 'log-2' } }
  service = {
    'GET /v2/babies/data': [{ id: 'mia' }],
    [FOODS]: foods('Half'),
    'DELETE /babies/mia/logs/egg/a': {},
    'POST /babies/mia/logs': created,
  }
  const [waiting] = left()
  // The stored log has the same notes but lacks "Hives". Calling it stored would lose the
  // reaction, so it counts as missing, and sending again replaces it.
  expect(waiting && (await lookAgain(waiting))).toBe('missing')
  sent = []
  expect(waiting && (await sendAgain(waiting))).toBe('stored')
  expect(sent.filter((call) => !call.startsWith('GET'))).toEqual([
    'DELETE /babies/mia/logs/egg/a',
    'POST /babies/mia/logs',
  ])
})

it('counts a reaction until logs that were asked for after the save have been looked through', async () => {
  const meal = { ...day, recipeId: 'stew', ts: 5, reactions: ['Hives'] }
  lookThrough(Date.now())
  const before = Date.now()
  // Its foods can't be had yet, but the form knows its allergens.
  await sendFromOutbox('logCustomizedRecipe', meal, { ...typed, allergens: ['egg'] })
  expect(unsavedReactions()).toMatchObject([{ foodId: undefined, allergens: ['egg'] }])
  service = { [MEALS]: { recipes: [] }, 'POST /v3/recipes/mia/log-customized': {} }
  await sendFromOutbox('logCustomizedRecipe', { ...meal, foodReactionsIds: ['egg'] }, typed)
  // Stored and out of the outbox, yet the reaction still counts: logs fetched before the save
  // can't show it.
  expect(kept()).toEqual([])
  expect(unsavedReactions()).toMatchObject([{ foodId: 'egg' }])

  // Logs asked for just before the save don't settle it, and neither does a look whose
  // allergiesAsOf is 0.
  lookThrough(before - 1)
  store.dispatch(reactionsSorted({ babyId: 'mia', asOf: Date.now(), allergiesAsOf: 0 }))
  expect(unsavedReactions()).toHaveLength(1)
  lookThrough(Date.now())
  expect(unsavedReactions()).toEqual([])

  // The clock was wrong, and has been set back since.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 60 * 60 * 1000)
  // This save is stamped a day ahead. A look at the real time, though earlier than the stamp,
  // still has to settle it, or the reaction would count for a whole day.
  await sendFromOutbox('logCustomizedRecipe', { ...meal, foodReactionsIds: ['egg'] }, typed)
  expect(unsavedReactions()).toHaveLength(1)
  clock.mockRestore()
  lookThrough(Date.now())
  expect(unsavedReactions()).toEqual([])
})

it('keeps nothing of a log that is stored only after its parent has signed out', async () => {
  service = { 'POST /babies/mia/logs': { baby: { id: 'mia' }, food: { id: 'egg' }, log: { id: 'log-1' } } }
  // Not awaited, so that the parent signs out while the request is on its way. The entry is
  // already in the outbox at this point.
  const sending = sendFromOutbox('createLog', egg, typed)
  const { id } = kept()[0] ?? {}
  store.dispatch(resetUser())
  await sending
  expect(Object.keys(store.getState().keptLogs)).not.toContain(id)
})

it('sends nothing again that waited behind a refused log and was sent from another tab', async () => {
  const soup = { ...day, ts: 5, notes: 'Soup' }
  const form = { form: 'note', title: 'Soup' }
  putInOutbox('logNote', soup, form)
  // Puts the entry in the state of one whose request left without a known answer. Sending the same
  // note then has to look first, finds "Soup" and posts nothing.
  markMaybeSent('note')
  sent = []
  service = { 'GET /v2/babies/data': [{ id: 'mia' }], [NOTES]: notes('Soup') }
  expect(await sendFromOutbox('logNote', soup, form)).not.toHaveProperty('error')
  expect(sent.filter((call) => call.startsWith('POST'))).toEqual([])
  expect(kept()).toEqual([])
})

/**
 * Food logs come with each value wrapped in a letter for its type, and numbers as text: a ts of 5
 * is { N: '5' }. Meals and notes come plain.
 */
const foodEntry = (notes: string, reactions: string[] = []) => ({
  M: {
    ts: { N: '5' },
    calendarKey: { S: day.calendarKey },
    notes: { S: notes },
    reactions: { L: reactions.map((S) => ({ S })) },
  },
})
const foods = (notes: string, reactions?: string[]) => ({
  foods: [{ foodId: 'egg', logs: { a: foodEntry(notes, reactions) } }],
})
const meals = (notes: string) => ({
  recipes: [{ recipeId: 'soup', logs: [{ id: 'm', ts: 5, calendarKey: day.calendarKey, notes }] }],
})
/**
 * The log as the parent saw it before the edit. Its id "a" is the key that foods() gives the log,
 * which lets a change be matched to it.
 */
const seenFood = {
  id: 'a',
  foodId: 'egg',
  note: '',
  calendarKey: day.calendarKey,
  ts: 5,
  reactions: [],
  tryAgain: false,
}
const seenMeal = { id: 'm', recipeId: 'soup', notes: '', ...day, ts: 5, reactions: [], customFoodIds: [] }
const notes = (text: string) => ({ notes: [{ noteId: 'n', ts: 5, notes: text, calendarKey: day.calendarKey }] })

/**
 * The table of cases below is built while the module loads, so these constants and the helpers
 * above have to come before it. The tests further up read them only when they run.
 */
const FOODS = 'GET /v2/babies/mia/logs'
const MEALS = 'GET /v3/recipes/mia/all-logs'
const NOTES = 'GET /v2/babies/mia/log-note/2027-01-01'

/**
 * Mapping over the names and then indexing by them gives a union of tuples, so the arguments in a
 * row have to fit the write named in it. Only changes to an existing log have a "gone" answer; a
 * new log that isn't there is just missing.
 */
type Case = {
  [Name in WriteName]: [write: Name, args: ArgsOf<Name>, look: string, has: unknown, lacks: unknown, gone?: unknown]
}[WriteName]

it.each<Case>([
  // The other parent has added to it before anybody heard that it arrived.
  ['createLog', egg, FOODS, foods('Half, then a rash', ['Rash', 'Hives']), foods('Half')],
  [
    'createLogs',
    { babyId: 'mia', logs: [{ ...egg, favourite: false, tryAgain: false }] },
    FOODS,
    foods('Half', ['Hives']),
    foods('', ['Hives']),
  ],
  ['logCustomizedRecipe', { ...day, recipeId: 'soup', ts: 5, notes: 'Half' }, MEALS, meals('Half of it'), meals('')],
  [
    'logRecipes',
    { babyId: 'mia', recipes: [{ ...day, id: 'soup', ts: 5, notes: 'Half' }] },
    MEALS,
    meals('Half'),
    meals(''),
  ],
  ['logNote', { ...day, ts: 5, notes: 'Half' }, NOTES, notes('Half'), notes('')],
  ['editNote', { ...day, noteId: 'n', notes: 'Half' }, NOTES, notes('Half'), notes(''), { notes: [] }],
  [
    'changeFoodLog',
    { babyId: 'mia', seen: seenFood, changes: { reactions: ['Hives'] } },
    FOODS,
    // The other parent has added one more.
    foods('', ['Cough', 'Hives']),
    foods('', ['Cough']),
    { foods: [] },
  ],
  [
    'changeMealLog',
    { babyId: 'mia', seen: seenMeal, changes: { note: 'Half' } },
    MEALS,
    meals('Half'),
    meals(''),
    { recipes: [] },
  ],
])('finds out what became of %s', async (...[write, args, look, has, lacks, gone]) => {
  // The table is empty, so this is refused and kept. Signing out and in again then makes it left
  // behind, which is where find() looks.
  await sendFromOutbox(write, args as never, { form: write, title: 'Egg' })
  store.dispatch(resetUser())
  signIn('ana')
  const find = () => {
    const [kept] = left()
    return kept && lookAgain(kept)
  }
  // A failed lookup must reject and not answer "missing", which would invite sending a log that
  // may be there already.
  await expect(find()).rejects.toMatchObject({ status: 500 })
  service['GET /v2/babies/data'] = [{ id: 'mia' }]
  service[look] = lacks
  expect(await find()).toBe('missing')
  if (gone) {
    service[look] = gone
    expect(await find()).toBe('gone')
  }
  // When the baby is no longer in the account, the entry counts as gone whatever its logs say.
  service['GET /v2/babies/data'] = [{ id: 'leo' }]
  expect(await find()).toBe('gone')
  service['GET /v2/babies/data'] = [{ id: 'mia' }]
  service[look] = has
  expect(await find()).toBe('stored')
  // Only "stored" takes the entry out. After "missing" and "gone" it stayed, which is why find()
  // could be asked again.
  expect(left()).toEqual([])
})
