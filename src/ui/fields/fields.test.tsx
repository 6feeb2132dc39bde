/*
 * Checks what callers of the two Aero fields rely on: the order of the clear callbacks, which
 * state wins the border, and that a caller's focus handler is heard.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { AeroSearchBar } from './AeroSearchBar'
import { AeroTextField } from './AeroTextField'

/**
 * Climbs from the input to the nearest ancestor with a border colour, so the tests don't depend on
 * how many views lie between. If there is none, reading the colour of `undefined` throws and the
 * test fails.
 */
const borderAround = (placeholder: string) => {
  let node = screen.getByPlaceholderText(placeholder).parent
  while (node && !StyleSheet.flatten(node.props.style)?.borderColor) node = node.parent
  return StyleSheet.flatten(node?.props.style).borderColor
}

describe('AeroSearchBar', () => {
  it('empties the text before it tells that the search was cleared', () => {
    // Both callbacks write to one list, since two separate mocks wouldn't show which came first.
    const calls: string[] = []
    render(
      <AeroSearchBar
        searchValue="pea"
        onTextChange={(text) => calls.push(`text "${text}"`)}
        onClearSearch={() => calls.push('cleared')}
      />,
    )
    fireEvent.press(screen.getByRole('button', { name: 'Clear' }))
    expect(calls).toEqual(['text ""', 'cleared'])
  })

  // The last row sets text, focus and error together, to prove that the error outranks both
  // others.
  it.each([
    ['at rest', {}, false, '#E1E1E1'],
    ['with text', { searchValue: 'pea' }, false, 'hsla(223, 23%, 25%, 1)'],
    ['with focus', {}, true, 'hsla(223, 23%, 25%, 1)'],
    ['with an error, whatever else', { searchValue: 'pea', errorMessage: 'No' }, true, '#D23F63'],
  ])('draws its border %s', (_, props, hasFocus, color) => {
    render(<AeroSearchBar searchValue="" onTextChange={() => {}} placeholder="Foods" {...props} />)
    if (hasFocus) fireEvent(screen.getByPlaceholderText('Foods'), 'focus')
    expect(borderAround('Foods')).toBe(color)
  })
})

it('lets the handlers of a caller replace those of an AeroTextField', () => {
  const onFocus = jest.fn()
  render(<AeroTextField label="Name" onFocus={onFocus} />)
  fireEvent(screen.getByLabelText('Name'), 'focus')
  expect(onFocus).toHaveBeenCalled()
})
