/*
 * Checks what the form controls report on a press, finding most of them by role, name and checked
 * state as a screen reader would. The handlers are mocks and a reported change is not fed back as
 * a new value, so a second press in the same test is still judged against the value first
 * rendered.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { FlexRadio } from './FlexRadio'
import { FlexSelect } from './FlexSelect'
import { Picker } from './Picker'
import { RadioInline } from './RadioInline'
import { SelectPopup } from './SelectPopup'

const sorts = { recent: { key: 'recent', label: 'Recent' }, az: { key: 'az', label: 'A to Z' } } as const
/**
 * The labels are the values in capitals, so a query for 'EGG' can match the label alone, not the
 * value 'egg'.
 */
const foods = ['egg', 'fish', 'soy'].map((value) => ({ value, label: value.toUpperCase() }))
const nothing = () => {}

it('RadioInline clears the choice when the chosen row is pressed', () => {
  const onChange = jest.fn()
  render(<RadioInline options={sorts} value="az" onChange={onChange} />)
  fireEvent.press(screen.getByRole('radio', { checked: true }))
  // `value` is still "az" after the first press, so the one unchecked row is "recent".
  fireEvent.press(screen.getByRole('radio', { checked: false }))
  expect(onChange.mock.calls).toEqual([[null], ['recent']])
})

it('Picker reports the chosen segment again', () => {
  const onChange = jest.fn()
  render(<Picker options={foods} value="egg" onChange={onChange} />)
  fireEvent.press(screen.getByRole('radio', { name: 'EGG', checked: true }))
  expect(onChange).toHaveBeenCalledWith('egg')
})

it('FlexSelect adds at the end, removes one, and leaves the list of its caller alone', () => {
  const onChange = jest.fn()
  // Frozen, so that a push or splice on the caller's own list would throw here.
  const value = Object.freeze(['fish', 'egg'])
  render(<FlexSelect options={foods} value={value} onChange={onChange} onClose={nothing} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'FISH', checked: true }))
  fireEvent.press(screen.getByRole('checkbox', { name: 'SOY', checked: false }))
  // The second list still holds 'fish', because its removal was not fed back: 'soy' joins the
  // original two at the end.
  expect(onChange.mock.calls).toEqual([[['egg']], [['fish', 'egg', 'soy']]])
})

it('FlexRadio takes presses on its circles only, the last of which clears the choice', async () => {
  const onChange = jest.fn()
  const onClear = jest.fn()
  render(<FlexRadio options={sorts} value={null} onChange={onChange} onClear={onClear} onClose={nothing} />)
  await userEvent.press(screen.getByText('Recent'))
  expect(onChange).not.toHaveBeenCalled()
  fireEvent.press(screen.getByRole('radio', { name: 'Recent', checked: false }))
  expect(onChange).toHaveBeenCalledWith('recent')
  // With `value` null the row for no choice is the checked one, and its press is reported through
  // `onClear`.
  fireEvent.press(screen.getByRole('radio', { name: 'None', checked: true }))
  expect(onClear).toHaveBeenCalledTimes(1)
})

it('SelectPopup copes with options that are still to come', () => {
  const onPillPress = jest.fn()
  const { rerender } = render(<SelectPopup value={['soy']} options={undefined} onPillPress={onPillPress} />)
  // No option carries 'gone', so it gets no pill, while 'soy' gets its own once the options are
  // there.
  rerender(<SelectPopup value={['soy', 'gone']} options={foods} onPillPress={onPillPress} />)
  fireEvent.press(screen.getByRole('button', { name: 'Remove SOY' }))
  expect(onPillPress).toHaveBeenCalledWith('soy')
})
