/*
 * Presses a drawn Toggle to check what it reports and when it stays silent, and asks knobColor
 * directly for the case where error and disabled meet.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { knobColor } from './look'
import { Toggle } from './Toggle'

it('reports the opposite of its value, then the press', () => {
  const calls: unknown[] = []
  const report = { onValueChange: (value: boolean) => calls.push(value), onPress: () => calls.push('press') }
  const { rerender } = render(<Toggle label="Iron-rich" value {...report} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'Iron-rich', checked: true }))
  // Left out, `value` is undefined, which has to report true like false would.
  rerender(<Toggle label="Iron-rich" {...report} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'Iron-rich' }))
  expect(calls).toEqual([false, 'press', true, 'press'])
})

it.each([{ editable: false }, { status: 'disabled' as const }, { disabled: true }])(
  'takes no press with %p',
  async (state) => {
    const onPress = jest.fn()
    render(<Toggle label="Iron-rich" onPress={onPress} {...state} />)
    // Finding it by its disabled state also proves that the state is announced to screen readers.
    await userEvent.press(screen.getByRole('checkbox', { disabled: true }))
    expect(onPress).not.toHaveBeenCalled()
  },
)

it('shows an error on a switch that is on, even disabled, but not on one that is off', () => {
  // The expected colours are those of colors.error and palette.neutral600, so a change of either
  // shows up here.
  const state = { isDisabled: true, hasError: true }
  expect([knobColor({ ...state, isOn: true }), knobColor({ ...state, isOn: false })]).toEqual(['#9d3f21', '#F9F9F9'])
})
