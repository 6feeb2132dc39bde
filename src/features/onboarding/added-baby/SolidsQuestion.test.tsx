/*
 * Checks when the second solids question leads on after its request to complete the first skill.
 * Each case answers that request with a status and a body, presses 'Yes!' and 'Next' on the
 * rendered screen, and counts the calls to navigate().
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { startTestStore } from '@/app/store/startTestStore'
import { apiSlice } from '@/core/rest'
import { setTokens } from '@/core/session'
import { OnboardingQuestionScreen2 } from './SolidsQuestion'

/**
 * jest.mock() is hoisted above the imports, and its factory may use outer variables whose names
 * begin with `mock`.
 */
const mockNavigation = { navigate: jest.fn(), setOptions: jest.fn() }
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  useNavigation: () => mockNavigation,
  useParams: () => ({ id: 'mia', mode: 'create', babyName: 'Mia' }),
}))

const store = startTestStore()
store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))

it.each([
  [200, { success: true }, 1],
  [200, { success: false }, 1],
  [403, { message: 'no' }, 0],
  [429, {}, 0],
])('after the answer %i %j to completing the first skill, %i question follows', async (status, body, following) => {
  jest.useFakeTimers()
  // The cases share this mock, so the calls of an earlier one would be counted too.
  mockNavigation.navigate.mockClear()
  const skill = jest.fn(() => Response.json(body, { status }))
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (request) =>
      (request as Request).url.includes('complete-first-skill') ? skill() : Response.json({}),
    )
  const flags = { endpointName: 'getFlags', arg: 'mia', value: { orvantaVersion: 'v3' } }
  // Puts the flags into the cache before rendering, so version 'v3' is known when the button is
  // pressed.
  store.dispatch(apiSlice.util.upsertQueryEntries([flags] as never))
  render(
    <Provider store={store}>
      <OnboardingQuestionScreen2 />
    </Provider>,
  )
  fireEvent.press(screen.getByRole('radio', { name: 'Yes!' }))
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await waitFor(() => expect(skill).toHaveBeenCalled())
  // Waits until the run has ended, as a count of 0 would otherwise hold too early.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).not.toBeBusy())
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(following)
})
