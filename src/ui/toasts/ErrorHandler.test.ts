/*
 * Calls `ErrorHandler` with reports, store and platform mocked, while the list of toasts is the
 * real one. The first test passes different kinds of error with the alert hidden; the second
 * passes none and presses the toast that appears.
 */
import { captureException, trackMixpanel } from '@/core/reports'
import { store } from '@/core/store'
import { openLink, settings } from '@/platform'
import { ErrorHandler } from './ErrorHandler'
import { type CardRequest, shown } from './shown'

// `withoutSecrets` stays real, so the test can check that the token is left out of what is
// counted.
jest.mock('@/core/reports', () => ({
  ...jest.requireActual('@/core/reports/withoutSecrets'),
  captureException: jest.fn(),
  trackMixpanel: jest.fn(),
  MIXPANEL_EVENTS: { Error: 'Error' },
}))
jest.mock('@/core/store', () => ({
  store: { getState: jest.fn(), dispatch: jest.fn() },
  // Hands its argument back, so that `dispatch` can be checked against the error itself.
  captureLog: (log: unknown) => log,
}))
jest.mock('@/platform', () => ({ openLink: jest.fn(), settings: { CONTACT_URL_EN: 'en', CONTACT_URL_ES: 'es' } }))

const told = () => shown.get().at(-1)?.request as CardRequest | undefined
const choose = (selectedLanguage: string | null) =>
  jest.mocked(store.getState).mockReturnValue({ persistedSettings: { selectedLanguage } } as never)

/**
 * Holds a token that must not be reported and, from the next line on, itself, which plain
 * `JSON.stringify` would throw on.
 */
const circular: { status: number; accessToken: string; self?: unknown } = { status: 500, accessToken: 'abc' }
circular.self = circular
const failure = Object.assign(new Error('No milk'), { cause: circular })

beforeEach(() => {
  jest.clearAllMocks()
  choose(null)
  // The list lives in the module, so a toast would otherwise carry over into the next test.
  shown.set([])
})

it.each([
  ['an error', failure, /"message":"No milk"/, true],
  ['a text', 'No food', /^"No food"$/, true],
  ["a request's record that holds itself", circular, /"status":500/, false],
  ['a value that JSON has no word for', 12n, /12/, false],
])('counts %s, and reports it only when it is an error or a text', (_, error, written, isReported) => {
  ErrorHandler({ text1: 'Oh', error, hideAlert: true })
  expect(trackMixpanel).toHaveBeenCalledWith('Error', { error: expect.stringMatching(written) })
  expect(trackMixpanel).not.toHaveBeenCalledWith('Error', { error: expect.stringContaining('abc') })
  expect(jest.mocked(captureException).mock.calls).toEqual(isReported ? [[error]] : [])
  expect(store.dispatch).toHaveBeenCalledWith(error)
  expect(told()).toBeUndefined()
})

it("tells the parent without an error to report, and leads to the contact page of the moment's language", () => {
  ErrorHandler({ text1: 'Oh' })
  expect(trackMixpanel).not.toHaveBeenCalled()
  expect(store.dispatch).toHaveBeenCalledWith(undefined)
  expect(told()).toMatchObject({ type: 'error', text1: 'Oh' })
  // The language is read when the toast is pressed: with null this opens the English page, and
  // after `choose('es')` the next one opens the Spanish page.
  told()?.onPress?.()
  choose('es')
  ErrorHandler({ text1: 'Oh' })
  told()?.onPress?.()
  expect(jest.mocked(openLink).mock.calls).toEqual([[settings.CONTACT_URL_EN], [settings.CONTACT_URL_ES]])
})
