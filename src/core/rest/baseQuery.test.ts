/*
 * Checks how requests get their token and what happens when the service answers 401, using a real
 * store against a fake service. A refused request leads to one refresh at the identity provider,
 * after which it is repeated with the new token. Tests hold back single answers to fix the order
 * of events, then count the requests in `sent` and the calls of `refresh`. A session ends only
 * when the provider has no tokens to give.
 */
import { resetAuth, setIdToken } from '@/core/session'
import { setSelectedLanguage } from '@/core/store/settings/slice'
import { identity } from '@/platform'
import { progressApi } from './endpoints/progressApi'
import { startFakeService } from './fakeService'
import { provideEndSession } from './session'

/**
 * Within a test each call names another baby, so that no answer comes from the cache.
 */
const ask = (babyId: string) => progressApi.endpoints.getProgress.initiate({ babyId })
const tokenOf = ({ headers }: { headers: Headers }) => headers.get('authorization')

/** Accepts only the token that a refresh brings, and says so without a record. */
const expired = () =>
  startFakeService(({ headers }) =>
    headers.get('authorization') === 'Bearer second' ? {} : { status: 401, text: 'Unauthorized' },
  )

const endSession = jest.fn()
const refresh = jest.spyOn(identity, 'tokens')

beforeEach(() => {
  // Clears the recorded calls but not the implementations, so each test that needs a refresh sets
  // its own answer.
  jest.clearAllMocks()
  // Provided anew each time, because one test below puts its own function in its place.
  provideEndSession((_dispatch, message) => endSession(message))
})

it('asks for a record, with token and language as they are when the request leaves', async () => {
  const { store, sent } = startFakeService(() => ({}))
  await store.dispatch(ask('mia'))
  store.dispatch(setIdToken('another'))
  store.dispatch(setSelectedLanguage('en'))
  await store.dispatch(ask('leo'))
  store.dispatch(setSelectedLanguage('es'))
  await store.dispatch(ask('noah'))
  expect(sent[0]?.headers.get('accept')).toBe('application/json')
  expect(sent.map((request) => [tokenOf(request), request.headers.get('accept-language')])).toEqual([
    ['Bearer first', null],
    ['Bearer another', 'en-US'],
    ['Bearer another', 'es'],
  ])
})

it('renews an expired token once for all requests that meet it, while later ones wait', async () => {
  const { store, sent } = expired()
  // Filled in once the refresh is asked for; calling it lets the refresh finish.
  let renew = () => {}
  refresh.mockReturnValue(
    new Promise((resolve) => {
      renew = () => resolve({ idToken: 'second', accessToken: 'access' })
    }),
  )
  const together = ['mia', 'leo', 'noah'].map((babyId) => store.dispatch(ask(babyId)))
  // Goes on only when all three have left with the old token and the refresh is under way, so that
  // the next request surely meets a running one.
  while (sent.length < 3 || !refresh.mock.calls.length) await new Promise(setImmediate)
  const later = store.dispatch(ask('ada'))
  await new Promise(setImmediate)
  // Ada's request is held back and hasn't reached the service.
  expect(sent).toHaveLength(3)

  renew()
  const answers = await Promise.all([...together, later])
  expect(answers.every(({ isSuccess }) => isSuccess)).toBe(true)
  expect(refresh).toHaveBeenCalledTimes(1)
  // Three repeated requests and Ada's first one, which never left with the old token.
  expect(sent.slice(3).map(tokenOf)).toEqual(Array(4).fill('Bearer second'))
  // The provider's answer had no refresh token in it, and the stored one must survive that.
  expect(store.getState().auth.refreshToken).toBe('refresh')
})

it('holds nobody back once the new token is there', async () => {
  const later: Record<string, () => void> = {}
  const { store, sent } = startFakeService(async (request) => {
    const isNew = tokenOf(request) === 'Bearer second'
    // Holds back two answers: the one to Mia's repeated request and the refusal of Leo's first.
    const isLate = request.call.endsWith(isNew ? 'mia' : 'leo')
    if (isLate) await new Promise<void>((resolve) => (later[isNew ? 'mia' : 'leo'] = resolve))
    return isNew ? {} : { status: 401 }
  })
  refresh.mockResolvedValue({ idToken: 'second', accessToken: 'access' })
  const [mia, leo] = ['mia', 'leo'].map((babyId) => store.dispatch(ask(babyId)))
  while (!later.mia) await new Promise(setImmediate)

  // Mia's repeated request is still on its way, and Leo hears only now that the token had expired.
  expect((await store.dispatch(ask('ada'))).isSuccess).toBe(true)
  later.leo?.()
  expect((await leo)?.isSuccess).toBe(true)
  later.mia()
  expect((await mia)?.isSuccess).toBe(true)
  // Leo's refusal belongs to the old token, so he repeats with the one already there. That makes
  // five requests: two each for Mia and Leo, one for Ada.
  expect(refresh).toHaveBeenCalledTimes(1)
  expect(sent).toHaveLength(5)
})

it('ends a revoked session once, however many requests find out', async () => {
  const { store, sent } = expired()
  // Null means that the provider answered and has no tokens, unlike a rejection, which leaves the
  // session alone.
  refresh.mockResolvedValue(null)
  provideEndSession((dispatch, message) => {
    endSession(message)
    // Clears the session in the store, on which the last part of this test depends.
    dispatch(resetAuth())
  })
  const answers = await Promise.all(['mia', 'leo', 'noah'].map((babyId) => store.dispatch(ask(babyId))))
  expect(answers.map(({ error }) => error)).toEqual(Array(3).fill(expect.objectContaining({ status: 401 })))
  expect(endSession.mock.calls).toEqual([['Token expired']])
  expect(refresh).toHaveBeenCalledTimes(1)

  const asked = sent.length
  expect((await store.dispatch(ask('ben'))).isError).toBe(true)
  // With the session gone, a further request fails without reaching the service.
  expect(sent).toHaveLength(asked)
})

it('gives the new token of a parent who has signed out meanwhile to nobody else', async () => {
  const { store, sent } = expired()
  refresh.mockImplementation(async () => {
    // Signs one parent out and another in while the refresh is still running.
    store.dispatch(resetAuth())
    store.dispatch(setIdToken('of somebody else'))
    return { idToken: 'second', accessToken: 'access' }
  })
  expect((await store.dispatch(ask('mia'))).isError).toBe(true)
  expect(store.getState().auth.idToken).toBe('of somebody else')
  // The refused request isn't repeated either, as it would go out under the other account.
  expect(sent).toHaveLength(1)
})

it('keeps the session when the provider is out of reach or the repeated request is refused again', async () => {
  const { store, sent } = startFakeService(() => ({ status: 401 }))
  // The first refresh fails to reach the provider, later ones succeed.
  refresh.mockRejectedValueOnce(new Error('No network')).mockResolvedValue({ idToken: 'second', accessToken: 'access' })
  const unreachable = await store.dispatch(ask('mia'))
  expect(unreachable.error).toMatchObject({ status: 'FETCH_ERROR' })
  const refused = await store.dispatch(ask('leo'))
  expect(refused.error).toMatchObject({ status: 401 })
  // One request for Mia, who had no new token to repeat with, and two for Leo, whose second
  // refusal is final.
  expect(sent).toHaveLength(3)
  expect(endSession).not.toHaveBeenCalled()
})
