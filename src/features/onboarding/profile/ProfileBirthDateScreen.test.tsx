/*
 * Checks that the birth date page sends the date that arrived while it was open, not the empty one
 * it opened with. The baby is written straight into the query cache, first without a date and then
 * with one, and the press on Next has to send the second.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { startTestStore } from '@/app/store/startTestStore'
import { apiSlice } from '@/core/rest'
import { setActiveBabyId, setTokens } from '@/core/session'
import { OnboardingV3ProfileBirthDateScreen } from './ProfileBirthDateScreen'

jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  useNavigation: () => ({ navigate: jest.fn() }),
}))

const store = startTestStore()
store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))
// The page looks the baby up by this id, so `tell` has to write under the same one.
store.dispatch(setActiveBabyId('mia'))

it('keeps the birth date that the other parent gives while the question is open', async () => {
  const sent: unknown[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request
    if (request.method === 'PUT') sent.push(await request.json())
    return Response.json({})
  })
  const tell = (dob: string) =>
    act(async () => {
      const value = { id: 'mia', name: 'Mia', dob }
      store.dispatch(apiSlice.util.upsertQueryEntries([{ endpointName: 'getBaby', arg: 'mia', value }] as never))
    })
  await tell('')
  render(
    <Provider store={store}>
      <OnboardingV3ProfileBirthDateScreen />
    </Provider>,
  )
  await tell('2026-06-02T00:00:00Z')
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  // The array must hold exactly one body. Its day is fixed, the rest of the text is left open.
  await waitFor(() => expect(sent).toMatchObject([{ dob: expect.stringMatching(/^2026-06-02/) }]))
})
