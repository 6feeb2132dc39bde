/*
 * Checks that the ready-made groups and the provider with its options report presses alike.
 * Answers are found by role and spoken name, so what a screen reader is told is covered too.
 * Nothing feeds a reported value back, so the selection stays as it was first given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { AeroCheckboxGroup } from './AeroCheckboxGroup'
import { AeroRadioGroup } from './AeroRadioGroup'
import { AeroSelectorOption } from './AeroSelectorOption'
import { AeroSelectorProvider } from './AeroSelectorProvider'

const options = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
]
/**
 * These differ from the labels in `options`, so a query by name finds one element though both
 * kinds are rendered together.
 */
const words = { maybe: 'Maybe', never: 'Never', mild: 'Mild' }

it('reports every press, also on the chosen answer', () => {
  const onSelect = jest.fn()
  render(
    <>
      <AeroRadioGroup options={options} selected="yes" onSelect={onSelect} />
      <AeroSelectorProvider value="maybe" onValueChange={onSelect}>
        <AeroSelectorOption value="maybe">{words.maybe}</AeroSelectorOption>
      </AeroSelectorProvider>
    </>,
  )
  fireEvent.press(screen.getByRole('radio', { name: 'Yes', checked: true }))
  fireEvent.press(screen.getByRole('radio', { name: 'Maybe', checked: true }))
  expect(onSelect.mock.calls).toEqual([['yes'], ['maybe']])
})

// A new value goes to the end of the list, and one already chosen is taken out; `undefined` counts
// as an empty list.
it.each([
  [undefined, ['no']],
  [['yes'], ['yes', 'no']],
  [['no', 'yes'], ['yes']],
])('turns %j into %j when one of several is pressed', (selected, next) => {
  const onSelect = jest.fn()
  render(
    <>
      <AeroCheckboxGroup options={options} selected={selected} onSelect={onSelect} />
      <AeroSelectorProvider multiple values={selected} onValuesChange={onSelect} variant="small-text">
        <AeroSelectorOption value="no">{words.never}</AeroSelectorOption>
      </AeroSelectorProvider>
    </>,
  )
  fireEvent.press(screen.getByRole('checkbox', { name: 'No' }))
  fireEvent.press(screen.getByRole('checkbox', { name: 'Never' }))
  // Both presses start from the same `selected`, so the second call repeats the first result
  // instead of building on it.
  expect(onSelect.mock.calls).toEqual([[next], [next]])
})

it('explains an answer without choosing it', () => {
  const choose = jest.fn()
  const explain = jest.fn()
  render(
    <AeroSelectorProvider variant="big-image" onValueChange={choose}>
      <AeroSelectorOption value="mild" tooltip tooltipOnClick={explain}>
        {words.mild}
      </AeroSelectorOption>
    </AeroSelectorProvider>,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Help' }))
  expect(explain).toHaveBeenCalled()
  // The button lies over the card, so the card's own callback is watched as well.
  expect(choose).not.toHaveBeenCalled()
})
