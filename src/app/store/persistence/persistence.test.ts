import { createMigrate, type PersistedState } from 'redux-persist'
import type { TextStorage } from '@/platform'
import { migrations, STATE_VERSION } from './migrations'
import { partedStorage } from './partedStorage'
import { keepAnswers } from './restoredAnswers'

const migrate = (state: object, version?: number) =>
  createMigrate(migrations, { debug: false })(
    { ...state, ...(version === undefined ? {} : { _persist: { version, rehydrated: true } }) } as PersistedState,
    STATE_VERSION,
  ) as Promise<unknown>

describe('a state stored by an older version', () => {
  test('moves its settings out of the interface state', async () => {
    const foodOfTheDay = { id: 'food-fig' }
    const state = {
      ui: { selectedLanguage: 'es', acceptedDisclaimer: 1, foodOfTheDay },
      persistedSettings: { foodsOpened: 3 },
    }
    expect(await migrate(state, 21)).toMatchObject({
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
    const migrated = await migrate({ favourites: {}, ui: { selectedLanguage: 'es' } })
    expect(migrated).toMatchObject({
      // An early step forgets the language before the later one copies it.
      persistedSettings: { selectedLanguage: null },
      tracker: { setIsFetching: false },
      ui: { useAWS: true },
    })
    expect(migrated).not.toHaveProperty('favourites')
  })

  test('stays as it is at the current version', async () => {
    expect(await migrate({ ui: {} }, 23)).not.toHaveProperty('persistedSettings')
  })
})

test('answers of the last day come back from a restart, and requests do not', () => {
  const now = Date.now()
  const answered = { status: 'fulfilled', data: 'Mia', fulfilledTimeStamp: now - 1000 }
  const old = { ...answered, fulfilledTimeStamp: now - 25 * 3_600_000 }
  const flags = { ...old, endpointName: 'getFlags' }
  const queries = {
    answered,
    beingRenewed: { ...answered, status: 'pending' },
    notRenewed: { ...answered, status: 'rejected', error: { status: 'FETCH_ERROR' } },
    old,
    flags,
    underWay: { status: 'pending' },
    refused: { status: 'rejected' },
  }
  const toBeRenewed = { ...answered, fulfilledTimeStamp: now - 61_000 }
  expect(keepAnswers({ queries, mutations: { save: { status: 'pending' } } }, now)).toEqual({
    queries: { answered, beingRenewed: toBeRenewed, notRenewed: toBeRenewed, flags },
  })
})

describe('the parted storage', () => {
  const memory = () => {
    const texts = new Map<string, string>()
    const writes: string[] = []
    const storage: TextStorage = {
      getItem: async (key) => texts.get(key) ?? null,
      setItem: async (key, text) => {
        writes.push(key)
        texts.set(key, text)
      },
      removeItem: async (key) => void texts.delete(key),
      clear: async () => texts.clear(),
    }
    return { storage, texts, writes }
  }

  test('writes only what changed, forgets what is gone, and reads one object back', async () => {
    const { storage, texts, writes } = memory()
    const parted = partedStorage(storage)
    const babies = { status: 'fulfilled', data: ['baby-mia'] }
    const foods = { status: 'fulfilled', data: ['food-fig'] }
    const state = { user: { id: 'a' }, api: { queries: { babies, foods }, provided: {}, config: { online: true } } }
    // A page that is being left doesn't wait for the first.
    await Promise.all([parted.setItem('root', state), parted.flush()])
    writes.length = 0

    const next = { user: { id: 'b' }, api: { ...state.api, queries: { babies, 'flags("baby-mia")': { data: 'v3' } } } }
    await parted.setItem('root', next)
    await parted.flush()
    expect(writes).toEqual(['root["user"]', 'root["api","queries","flags(\\"baby-mia\\")"]', 'root'])
    const { config: _, ...answers } = next.api
    expect(await partedStorage(storage).getItem('root')).toEqual({ user: next.user, api: answers })
    expect([...texts.keys()].some((key) => key.includes('foods'))).toBe(false)

    await parted.removeItem('root')
    expect(texts.size).toBe(0)
  })
})
