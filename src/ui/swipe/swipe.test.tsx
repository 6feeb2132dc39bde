/*
 * Opens a row through its accessibility action instead of a drag, presses one of its actions and
 * then disables it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { RightActions } from './RightActions'
import { SwipeRow } from './SwipeRow'

const onDelete = jest.fn()
const row = (isEnabled: boolean) => (
  <SwipeRow
    isEnabled={isEnabled}
    actions={<RightActions entry={{ id: 7 }} name="Egg" onEdit={() => {}} onDelete={onDelete} />}
  >
    <Text>Egg</Text>
  </SwipeRow>
)

it('is opened by a screen reader, and closed when it is switched off', () => {
  jest.useFakeTimers()
  const { rerender } = render(row(true))
  // The actions are rendered while the row is closed too, but hidden from accessibility, so a
  // query by role doesn't find them.
  expect(screen.queryByRole('button', { name: 'Delete Egg' })).toBeNull()
  fireEvent(screen.getByRole('button', { name: 'More actions' }), 'accessibilityAction', {})
  fireEvent.press(screen.getByRole('button', { name: 'Delete Egg' }))
  expect(onDelete).toHaveBeenCalledWith({ id: 7 })
  // `fireEvent.press` sends no touch end, so the row is still open here.
  rerender(row(false))
  act(() => jest.runAllTimers())
  expect(screen.queryByRole('button')).toBeNull()
})
