/*
 * Checks the way from stored texts back to a state: the migrations, the rule for which answers may
 * be used again, and the storage that splits a state into many texts. The migration cases pass
 * plain objects to `migrate`, and the answers go through `restored` at a fixed moment. The storage
 * cases share one map that stands for the device, and each `open` is a fresh run over it, so a
 * restart or a second tab is just another `open`. The map is emptied before each of these tests.
 */
import type { PersistedState } from 'redux-persist'
import { babiesApi, stagesApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import type { ListedStorage } from '@/platform'
import { type Reader, restored, type StoredAnswer } from './answers'
import { migrate, STATE_VERSION } from './migrations'
import { partedStorage } from './partedStorage'

/**
 * Without a version there is no `_persist` at all, and redux-persist then counts the state as
 * version -1, so the steps run from 0.
 */
const readStored = (state: object, version?: number) =>
  migrate(
    { ...state, ...(version === undefined ? {} : { _persist: { version, rehydrated: true } }) } as PersistedState,
    STATE_VERSION,
  ) as Promise<unknown>

describe('a state stored by an older version', () => {
  test.each([
    ['es', 'es'],
    ['pt', null],
    ['en-US', null],
  ])('has a language that this one speaks, or none: %s', async (selectedLanguage, known) => {
    // At the current version no step runs, so what changes here is the work of the check that
    // follows the migrations.
    const state = { persistedSettings: { selectedLanguage, foodsOpened: 3 } }
    expect(await readStored(state, STATE_VERSION)).toMatchObject({
      persistedSettings: { selectedLanguage: known, foodsOpened: 3 },
    })
  })

  test('doesn’t say that no food is dangerous', async () => {
    const stored = (highRiskFoodsIds: string[]) =>
      readStored({ persistedSettings: { highRiskFoodsIds } }, STATE_VERSION)
    expect(await stored([])).toMatchObject({ persistedSettings: { highRiskFoodsIds: null } })
    expect(await stored(['honey'])).toMatchObject({ persistedSettings: { highRiskFoodsIds: ['honey'] } })
  })

  test('moves its settings out of the interface state', async () => {
    const foodOfTheDay = { id: 'food-fig' }
    // From version 21 only steps 22 and 23 run. The banner's setting is missing here and gets its
    // default, while `foodsOpened` outlives the merge.
    const state = {
      ui: { selectedLanguage: 'es', acceptedDisclaimer: 1, foodOfTheDay },
      persistedSettings: { foodsOpened: 3 },
    }
    expect(await readStored(state, 21)).toMatchObject({
      persistedSettings: {
        selectedLanguage: 'es',
        acceptedDisclaimer: 1,
        expandOfflineBanner: true,
        foodsOpened: 3,
        foodOfTheDay,
      },
    })
  })

  test('passes every step when it carries no version, whatever entries are missing', async () => {
    // Step 17 sets the language to null before step 22 copies it, so 'es' is lost. `tracker` is
    // missing too: setting a field creates its entry.
    const migrated = await readStored({ favourites: {}, ui: { selectedLanguage: 'es' } })
    expect(migrated).toMatchObject({
      // An early step forgets the language before the later one copies it.
      persistedSettings: { selectedLanguage: null },
      tracker: { setIsFetching: false },
      ui: { useAWS: true },
    })
    expect(migrated).not.toHaveProperty('favourites')
  })

  test.each([STATE_VERSION, STATE_VERSION + 2])(
    'stays as it is at the current version and a later one: %d',
    async (version) => {
      // For a state newer than the app, redux-persist logs an error outside production and hands
      // the state back unchanged.
      jest.spyOn(console, 'error').mockImplementation()
      const state = { keptLogs: { soup: 'Half' } }
      expect(await readStored(state, version)).toEqual({ ...state, _persist: { version, rehydrated: true } })
    },
  )
})

const reader: Reader = { parent: 'user-ana', language: 'es', shape: 2 }

test('answers of the last day come back from a restart, and requests do not', () => {
  const now = Date.now()
  const answer = { status: 'fulfilled', data: 'Mia', fulfilledTimeStamp: now - 1000 }
  // 61 seconds: the answer's own age of one second plus the minute by which `restored` sets it
  // back, so that it counts as stale.
  const toBeRenewed = { ...answer, fulfilledTimeStamp: now - 61_000 }
  const yesterday = { ...answer, fulfilledTimeStamp: now - 25 * 3_600_000 }
  // Beyond the present moment, so it is refused, except for flags: their time is first cut to now
  // and then set back a minute, which gives now - 60,000.
  const tomorrow = { ...answer, fulfilledTimeStamp: now + 25 * 3_600_000 }
  const flags = { endpointName: 'getFlags' }
  const cases: [stored: Partial<StoredAnswer>, comesBack: object | undefined][] = [
    [{ answer }, answer],
    [{ answer: { ...answer, status: 'pending' } }, toBeRenewed],
    [{ answer: { ...toBeRenewed, fulfilledTimeStamp: now - 1000, status: 'rejected' } }, toBeRenewed],
    [{ answer: { status: 'pending' } }, undefined],
    [{ answer: { status: 'rejected' } }, undefined],
    [{ answer: yesterday }, undefined],
    [{ answer: tomorrow }, undefined],
    [{ answer, reader: { ...reader, shape: 1 } }, undefined],
    [{ answer, reader: { ...reader, language: 'en' } }, undefined],
    [{ answer, reader: { ...reader, parent: 'user-leo' } }, undefined],
    [
      { answer: { ...tomorrow, ...flags }, reader: { ...reader, shape: 1 } },
      { ...toBeRenewed, ...flags, fulfilledTimeStamp: now - 60_000 },
    ],
    [{ answer: { ...answer, ...flags }, reader: { ...reader, parent: 'user-leo' } }, undefined],
    // As earlier builds stored them.
    [answer as object, undefined],
  ]
  // A case's own reader comes last in the spread and replaces the default one. `toEqual` passes
  // over the `error: undefined` that a renewed answer carries.
  for (const [stored, comesBack] of cases) expect(restored({ reader, ...stored }, reader, now)).toEqual(comesBack)
})

describe('the parted storage', () => {
  const texts = new Map<string, string>()
  // Keys in the order they were written. It isn't emptied between tests, so a test that reads it
  // has to reset it first.
  const writes: string[] = []
  const device: ListedStorage = {
    getItem: async (key) => texts.get(key) ?? null,
    setItem: async (key, text) => {
      writes.push(key)
      texts.set(key, text)
    },
    removeItem: async (key) => void texts.delete(key),
    entries: async (start) => [...texts].filter(([key]) => key.startsWith(start)),
    clear: async () => texts.clear(),
  }
  beforeEach(() => texts.clear())

  const user = { id: 'user-ana' }
  // Each call makes a new object, and the storage compares by identity: an answer counts as
  // unchanged only if the same object is passed again.
  const answer = (data: string) => ({ status: 'fulfilled', data, fulfilledTimeStamp: Date.now() })
  const cache = <Queries extends object>(queries: Queries) => ({
    queries,
    provided: { tags: {}, keys: {} },
    config: { online: true },
  })

  /** One run of the app, with what it found stored. */
  async function open(lastWrite = 0) {
    const storage = partedStorage(device, () => lastWrite)
    // Reading first also tells the storage which values are already stored; later saves are
    // compared with these.
    const found = await storage.getItem('root')
    // A page that is being left doesn't wait for the first.
    const save = (state: Record<string, object>) =>
      Promise.all([storage.setItem('root', state as never), storage.flush()])
    // `setItem` sets the waiting work before its first await, so the flush called right after it
    // finds this state's answers.
    return { storage, found, save }
  }

  test('has an answer asked for again that may not know of the last write, however late it came', async () => {
    const now = Date.now()
    // The answer arrives now, but its request began earlier. With the last write 1000 ms ago, a
    // request begun 2000 ms ago may have missed it; one begun 500 ms ago can't have.
    const askedAt = (startedTimeStamp: number) => ({ ...answer('Fig'), startedTimeStamp })
    const api = cache({ logs: askedAt(now - 2000), foods: askedAt(now - 500) })
    const cachedSearchApi = cache({ cards: askedAt(now - 2000) })
    await (await open()).save({ user, api, cachedSearchApi })
    const { found } = await open(now - 1000)
    const { logs, foods } = (found as unknown as { api: typeof api }).api.queries
    expect([logs.data, foods]).toEqual(['Fig', api.queries.foods])
    expect(api.queries.logs.fulfilledTimeStamp - logs.fulfilledTimeStamp).toBeGreaterThanOrEqual(60_000)
    // No write changes what a search finds.
    expect(found?.cachedSearchApi?.queries).toEqual(cachedSearchApi.queries)
  })

  test('writes only what changed, and forgets what is gone', async () => {
    const { save, storage } = await open()
    const state = { user, api: cache({ babies: answer('Mia'), foods: answer('Fig') }) }
    await save(state)
    writes.length = 0
    // The same object as in the first save, so its text isn't written again.
    const { babies } = state.api.queries
    await save({
      user: { ...user, email: 'ana@example.test' },
      api: cache({ babies, 'flags("baby-mia")': answer('v3') }),
    })
    // The unchanged id is missing here. Quotes within a query are escaped, as the key is itself
    // JSON.
    expect(writes).toEqual(['root["user","email"]', 'root["api","flags(\\"baby-mia\\")"]'])
    expect([...texts.keys()].join()).not.toContain('foods')

    await storage.removeItem('root')
    expect(texts.size).toBe(0)
  })

  test('gives back answers with the tags by which a write finds them', async () => {
    const { store } = startFakeService(() => ({ body: { name: 'Mia' } }))
    await store.dispatch(babiesApi.endpoints.getBaby.initiate('baby-mia'))
    await store.dispatch(stagesApi.endpoints.getFlags.initiate('baby-mia'))
    const { api } = store.getState()
    await (await open()).save({ user, api })
    const { queries, provided } = api
    // Only queries and tags are stored; the tag index is built anew from the tags kept with each
    // answer.
    expect((await open()).found?.api).toEqual({ queries, provided })
  })

  test('loses of a damaged state no more than what was damaged', async () => {
    const settings = { selectedLanguage: 'es', foodsOpened: 3 }
    const api = cache({ babies: answer('Mia'), foods: answer('Fig') })
    await (await open()).save({ _persist: { version: 23 }, user, persistedSettings: settings, api })
    for (const part of ['"version"', '"foodsOpened"', '"babies"']) {
      const key = [...texts.keys()].find((name) => name.includes(part)) ?? ''
      texts.set(key, '{"cut sh')
    }
    // The version survives its damaged text because reading starts from 23. `foods` was stored
    // without tags and gets an empty list.
    expect((await open()).found).toEqual({
      _persist: { version: 23 },
      user,
      persistedSettings: { selectedLanguage: 'es' },
      api: { queries: { foods: api.queries.foods }, provided: { tags: {}, keys: { foods: [] } } },
    })
  })

  test('of two tabs each writes only its own changes, and a sign-out leaves nothing of the other', async () => {
    const state = { user, persistedSettings: { selectedLanguage: 'en', foodsOpened: 3 } }
    await (await open()).save(state)
    // Both read the same texts before either writes, so each holds 'en' and 3 as already stored.
    const [first, second] = [await open(), await open()]
    const settings = { ...state.persistedSettings, selectedLanguage: 'es' }
    await first.save({ ...state, persistedSettings: settings })
    await second.save({
      user,
      persistedSettings: { ...state.persistedSettings, foodsOpened: 4 },
      api: cache({ 'getBaby("leo")': answer('Leo') }),
    })
    // The second tab still passed 'en', but for it that was no change, so the first tab's 'es'
    // stands.
    expect((await open()).found?.persistedSettings).toEqual({ selectedLanguage: 'es', foodsOpened: 4 })

    expect([...texts.values()].join()).toContain('Leo')
    // The first tab doesn't know of this answer. The change of parent makes it look through the
    // stored texts and remove cached ones that it doesn't hold.
    await first.save({ user: { id: null }, persistedSettings: settings })
    expect([...texts.values()].join()).not.toContain('Leo')
  })
})
