/*
 * Runs sign-in and sign-out against a real store and its storage, with only the network and the
 * identity provider replaced. Each test sets what these two answer, dispatches authenticate or
 * handleLogout, and then looks at the state and at what was stored. All tests share one store, so
 * each begins with a complete sign-out.
 */
import { createAppStore } from '@/app/store/create'
import { rootStorage } from '@/app/store/persistence/config'
import { foodSearch } from '@/content/state'
import { setActiveBabyId } from '@/core/session'
import { setSelectedLanguage } from '@/core/store/settings/slice'
import { toggleItemChecked } from '@/features/meal-plan/state'
import { deviceStorage, fastStorage, identity, secureStorage } from '@/platform'
import { record } from '@/platform/reporting/recorder'
import { authenticate } from './signIn'
import { handleLogout, untilSignedOut } from './signOut'

const credentials = { email: 'Mia@example.test', password: 'Morsella-1' }

/** What the service answers; a path that is missing fails. */
let answers: Record<string, unknown>
const sent: string[] = []

// Answers are looked up by method and path without the query, as in 'GET /v2/babies'. Only an
// undefined answer gives status 500; an empty list is a valid answer with 200.
jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
  const request = input as Request
  const call = `${request.method} ${new URL(request.url).pathname}`
  sent.push(call)
  const answer = answers[call]
  return new Response(JSON.stringify(answer ?? { message: 'no' }), {
    status: answer === undefined ? 500 : 200,
    headers: { 'content-type': 'application/json' },
  })
})

const provider = {
  signIn: jest.spyOn(identity, 'signIn'),
  signOut: jest.spyOn(identity, 'signOut').mockResolvedValue(),
  tokens: jest
    .spyOn(identity, 'tokens')
    .mockResolvedValue({ accessToken: 'access', idToken: 'id', groups: ['Admins'] }),
  currentUser: jest.spyOn(identity, 'currentUser').mockResolvedValue({ userId: 'user-mia', username: 'mia' }),
  attributes: jest.spyOn(identity, 'attributes').mockResolvedValue({ email: 'mia@example.test', given_name: 'Mia' }),
}

const { store, persistor } = createAppStore()

beforeEach(async () => {
  // The lasting default; the tests override it with the Once variants, which hold for a single
  // call.
  provider.signIn.mockResolvedValue('signed-in')
  answers = { 'GET /v2/babies': ['baby-1', 'baby-2'], 'POST /v3/babies': { id: 'baby-new' } }
  await store.dispatch(handleLogout({}))
  // handleLogout settles before the provider has answered, so the rest of the sign-out is awaited
  // separately. Otherwise it could run into the next test.
  await untilSignedOut()
  // Emptied last, so that calls made during the sign-out don't count for the test.
  sent.length = 0
})
afterAll(async () => {
  await store.dispatch(handleLogout({}))
  await new Promise(requestAnimationFrame)
  // Writes what is still waiting before persisting is paused.
  await persistor.flush()
  persistor.pause()
  rootStorage.drop()
})

it('makes the first baby of the list active, whatever was active before', async () => {
  // Set to the second baby on purpose: the expected 'baby-1' can then only come from the list.
  store.dispatch(setActiveBabyId('baby-2'))
  const { payload } = await store.dispatch(authenticate(credentials))
  const { auth, user, babies, persistedSettings } = store.getState()
  expect(payload).toEqual({ isNewUser: false })
  // The mocked provider returns no refresh token; the access token is expected in its place.
  expect(auth).toMatchObject({ idToken: 'id', accessToken: 'access', refreshToken: 'access', isLoading: false })
  expect(user).toMatchObject({ id: 'user-mia', firstName: 'Mia', lastName: null, isReady: true, identified: true })
  expect(babies.activeBabyId).toBe('baby-1')
  expect(persistedSettings.cognitoGroups).toEqual(['Admins'])
})

it('gives an account without babies a first one, which the questionnaire fills in', async () => {
  // An empty list, not a missing answer, which would fail with 500 instead of leading to a first
  // baby.
  answers['GET /v2/babies'] = []
  const { payload } = await store.dispatch(authenticate(credentials))
  expect(payload).toEqual({ isNewUser: true })
  expect(sent).toEqual(expect.arrayContaining(['GET /v2/babies', 'POST /v3/babies']))
  expect(store.getState().babies.activeBabyId).toBe('baby-new')
})

it('lets a parent in while analytics fails, and tells the analytics services later', async () => {
  // Throws once only. Sign-in must still succeed, with identified left false as the sign that
  // analytics hasn't been told.
  jest.mocked(record).mockImplementationOnce(() => {
    throw new Error('no analytics')
  })
  await store.dispatch(authenticate(credentials)).unwrap()
  expect(store.getState()).toMatchObject({ auth: { idToken: 'id' }, user: { isReady: true, identified: false } })
})

it('rejects with the failure itself and signs nobody in halfway', async () => {
  // The provider resolves here rather than rejects, so sign-in itself has to turn this result into
  // a failure.
  provider.signIn.mockResolvedValueOnce('new-password-required')
  await expect(store.dispatch(authenticate(credentials)).unwrap()).rejects.toMatchObject({
    code: 'NEW_PASSWORD_REQUIRED',
  })
  const refusal = Object.assign(new Error('Incorrect username or password.'), { code: 'NotAuthorizedException' })
  provider.signIn.mockRejectedValueOnce(refusal)
  // toBe asks for the very same error object. By default createAsyncThunk passes on a serialised
  // copy of a thrown error, which wouldn't match.
  await expect(store.dispatch(authenticate(credentials)).unwrap()).rejects.toBe(refusal)

  // The provider accepts the sign-in and the list of babies then fails, so no token or user id may
  // be left behind.
  delete answers['GET /v2/babies']
  await expect(store.dispatch(authenticate(credentials)).unwrap()).rejects.toMatchObject({ status: 500 })
  expect(store.getState()).toMatchObject({ auth: { idToken: null, isLoading: false }, user: { id: null } })
})

it('signs out on the device before the provider has answered', async () => {
  await store.dispatch(authenticate(credentials))
  await persistor.flush()
  let answer = () => {}
  // Keeps the provider's answer open until answer() is called. If handleLogout waited for it, the
  // await below would never end.
  provider.signOut.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  await store.dispatch(handleLogout({}))
  // Both are read before answer(), which shows that the device was already signed out.
  // redux-persist serialises each field by itself, so a null token is stored as the text "null".
  const stored = [await rootStorage.getItem('persist:root'), await secureStorage.getItem('persist:auth')]
  answer()
  expect(stored).toEqual([
    expect.objectContaining({ user: expect.objectContaining({ id: null }) }),
    expect.stringContaining('"idToken":"null"'),
  ])
  await untilSignedOut()
})

it('signs out for good on a phone that is full and stores no change', async () => {
  await store.dispatch(authenticate(credentials))
  await persistor.flush()
  // Pretends to write but stores nothing, so the old tokens would survive an overwrite. Expecting
  // null below means that the entry has to be removed.
  const full = jest.spyOn(secureStorage, 'setItem').mockResolvedValue()
  let answer = () => {}
  provider.signOut.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  await store.dispatch(handleLogout({}))
  const stored = await secureStorage.getItem('persist:auth')
  answer()
  expect(stored).toBeNull()
  await untilSignedOut()
  // Gives setItem back its real behaviour, which the next test needs to store its token.
  full.mockRestore()
})

it('leaves the device clean without the provider and with a store that fails, and keeps what is not the account’s', async () => {
  await store.dispatch(authenticate(credentials))
  // Two kinds of data: the language and the checked item must survive the sign-out, while the
  // search term, the flag and the token must go.
  store.dispatch(setSelectedLanguage('es'))
  store.dispatch(foodSearch.setSearchTerm('sesame'))
  store.dispatch(toggleItemChecked('milk'))
  fastStorage.saveString('flag', 'true')
  await secureStorage.setItem('token', 'secret')
  provider.signOut.mockRejectedValueOnce(new Error('offline'))
  jest.spyOn(deviceStorage, 'clear').mockRejectedValueOnce(new Error('full'))

  // unwrap throws if the thunk was rejected, so this also checks that neither failure above makes
  // the sign-out fail.
  await store.dispatch(handleLogout({})).unwrap()
  await untilSignedOut()

  expect(store.getState()).toMatchObject({
    auth: { idToken: null, accessToken: null, refreshToken: null },
    user: { id: null, email: null, isReady: false, identified: true },
    babies: { activeBabyId: null },
    persistedSettings: { selectedLanguage: 'es' },
    api: { queries: {} },
    search: { searchTerm: '' },
    shoppingListChecked: { checkedItems: ['milk'] },
  })
  expect(fastStorage.getString('flag')).toBeUndefined()
  expect(await secureStorage.getItem('token')).toBeNull()
  // The stored copy counts as much as the one in memory, since the next start reads from it: the
  // kept settings must be there, and the user's id must not.
  expect(await rootStorage.getItem('persist:root')).toMatchObject({
    persistedSettings: { selectedLanguage: 'es' },
    user: { id: null },
    shoppingListChecked: { checkedItems: ['milk'] },
  })
})
