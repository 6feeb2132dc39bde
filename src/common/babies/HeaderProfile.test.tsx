/*
 * Presses the header button without and then with a login, against a mocked store, query and
 * navigation.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { navigate } from '@/core/navigation'
import { HeaderProfile } from './HeaderProfile'

/**
 * Jest lifts jest.mock above the other code and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockState = {
  auth: { idToken: null as string | null },
  babies: { activeBabyId: 'b1' },
  ui: { headerTrayVisible: false },
}
const mockDispatch = jest.fn()
jest.mock('react-redux', () => {
  const hook = (use: () => unknown) => Object.assign(use, { withTypes: () => use })
  return {
    ...jest.requireActual('react-redux'),
    useDispatch: hook(() => mockDispatch),
    useSelector: hook(((select: (state: unknown) => unknown) => select(mockState)) as () => unknown),
  }
})
// The baby is there from the start, so the login alone decides between the two presses.
jest.mock('@/core/rest/endpoints/babiesApi', () => ({ useGetBabyQuery: () => ({ currentData: { id: 'b1' } }) }))
jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }))

it('leads to the profile until the baby is there, then opens the tray', () => {
  const { rerender } = render(<HeaderProfile />)
  fireEvent.press(screen.getByRole('link', { name: 'Profile' }))
  expect(navigate).toHaveBeenCalledWith('profileTab')
  expect(mockDispatch).not.toHaveBeenCalled()

  mockState.auth.idToken = 'token'
  rerender(<HeaderProfile />)
  fireEvent.press(screen.getByRole('link', { name: 'Your babies' }))
  expect(mockDispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: true }))
})
