import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, type RefObject, useState } from 'react'
import { Text } from 'react-native'
import { AeroTextField } from '../fields/AeroTextField'
import { AeroBottomSheet } from './AeroBottomSheet'
import type { SheetHandle } from './types'

jest.useFakeTimers()

const settle = () => act(() => jest.runAllTimers())

function open() {
  const sheet = createRef<SheetHandle>()
  const onDismiss = jest.fn()
  render(
    <AeroBottomSheet bottomSheetRef={sheet} onDismiss={onDismiss}>
      <Text>Body</Text>
    </AeroBottomSheet>,
  )
  const ask = (step: 'present' | 'dismiss') => act(() => sheet.current?.[step]())
  return { ask, onDismiss }
}

it('opens again after every way of closing, and reports each close once', () => {
  const { ask, onDismiss } = open()
  ask('dismiss')
  expect(onDismiss).not.toHaveBeenCalled()

  ask('present')
  settle()
  ask('dismiss')
  settle()
  expect(screen.queryByText('Body')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(1)

  ask('present')
  settle()
  fireEvent.press(screen.getByTestId('backdrop'))
  expect(screen.queryByText('Body')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(2)

  ask('present')
  settle()
  expect(screen.getByText('Body')).toBeTruthy()
})

it('closes a sheet that is dismissed before it has appeared', () => {
  const { ask, onDismiss } = open()
  ask('present')
  ask('dismiss')
  settle()
  expect(screen.queryByText('Body')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(1)
})

function Note({ sheet, isSaving }: { sheet: RefObject<SheetHandle | null>; isSaving: boolean }) {
  const [text, setText] = useState('Ate half')
  return (
    <AeroBottomSheet bottomSheetRef={sheet}>
      <AeroTextField label="Note" value={text} onChangeText={setText} editable={!isSaving} />
    </AeroBottomSheet>
  )
}

it('is closed by its cross, and by no press beside it, as long as something typed there is not saved', () => {
  const sheet = createRef<SheetHandle>()
  const { rerender } = render(<Note sheet={sheet} isSaving={false} />)
  const open = () => {
    act(() => sheet.current?.present())
    settle()
  }
  const pressBeside = () => fireEvent.press(screen.getByTestId('backdrop'))
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Note'), text)
  const isOpen = () => screen.queryByLabelText('Note') !== null

  open()
  type('Ate all')
  pressBeside()
  expect(isOpen()).toBe(true)
  fireEvent.press(screen.getByLabelText('Close'))
  expect(isOpen()).toBe(false)

  // Of a sheet that made way and came back the field is a new one, and what was typed as unsaved as before.
  open()
  pressBeside()
  expect(isOpen()).toBe(true)
  type('Ate half')
  pressBeside()
  expect(isOpen()).toBe(false)

  open()
  type('Ate nothing')
  rerender(<Note sheet={sheet} isSaving />)
  pressBeside()
  expect(isOpen()).toBe(false)
})

it('is not closed by a press that was meant for the page, when it comes up by itself', () => {
  const sheet = createRef<SheetHandle>()
  render(
    <AeroBottomSheet bottomSheetRef={sheet} isUnasked>
      <Text>Was it an allergy?</Text>
    </AeroBottomSheet>,
  )
  act(() => sheet.current?.present())
  act(() => jest.advanceTimersByTime(300))
  const pressBeside = () => fireEvent.press(screen.getByTestId('backdrop'))
  pressBeside()
  settle()
  expect(screen.getByText('Was it an allergy?')).toBeTruthy()
  pressBeside()
  settle()
  expect(screen.queryByText('Was it an allergy?')).toBeNull()
})
