/*
 * Renders the buttons and checks what a press does and which colour a label ends up with. Buttons
 * are looked up by role and name, so the tests also fail if a state costs a button its accessible
 * name.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { AeroButton } from './AeroButton'
import { Button } from './Button'
import { TwButton } from './TwButton'

/**
 * The style may be nested arrays; flattening merges them in order, which gives the colour that
 * really wins.
 */
const labelColor = (label: string) => StyleSheet.flatten(screen.getByText(label).props.style).color

describe('the three buttons', () => {
  it.each([
    ['Button', (state: object, onPress: () => void) => <Button text="Save" onPress={onPress} {...state} />],
    ['AeroButton', (state: object, onPress: () => void) => <AeroButton text="Save" onPress={onPress} {...state} />],
  ])('%s reacts only while it is neither disabled nor loading, and keeps its name', (_, make) => {
    // One mock serves all three renders: the single call counted at the end has to come from the
    // last press.
    const onPress = jest.fn()
    const { rerender } = render(make({ disabled: true }, onPress))
    fireEvent.press(screen.getByRole('button', { name: 'Save', disabled: true }))
    rerender(make({ loading: true }, onPress))
    // The visible text is gone while loading, yet the next query still finds "Save", so the name
    // can't depend on the text being drawn.
    expect(screen.queryByText('Save')).toBeNull()
    fireEvent.press(screen.getByRole('button', { name: 'Save', busy: true }))
    expect(onPress).not.toHaveBeenCalled()
    rerender(make({}, onPress))
    fireEvent.press(screen.getByRole('button', { name: 'Save' }))
    expect(onPress).toHaveBeenCalledTimes(1)
  })

  it('swallows the press of a disabled TwButton', () => {
    const onPress = jest.fn()
    const label = 'Save'
    render(
      <TwButton disabled onPress={onPress}>
        {label}
      </TwButton>,
    )
    fireEvent.press(screen.getByRole('button', { name: 'Save' }))
    expect(onPress).not.toHaveBeenCalled()
  })

  it('colours the label by the variant over textStyle, and by textSx over both', () => {
    render(
      <>
        <Button text="One" textStyle={{ color: 'red' }} />
        <Button text="Two" textStyle={{ color: 'red' }} textSx={{ color: 'palette.tertiary100' }} />
      </>,
    )
    // The red of `textStyle` loses in both cases: "One" shows the white of the variant, "Two" the
    // palette colour resolved from `textSx`.
    expect(labelColor('One')).toBe('#FFFFFF')
    expect(labelColor('Two')).toBe('#9D3F21')
  })
})
