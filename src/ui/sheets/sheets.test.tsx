/*
 * Checks the sheet through its handle and its backdrop: that it opens again after each close, that
 * an early dismissal isn't lost, and that one which comes up by itself ignores a press at first.
 * Timers are faked, so a sheet appears only when a test lets time pass.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import { AeroBottomSheet } from './AeroBottomSheet'
import type { SheetHandle } from './types'

jest.useFakeTimers()

/**
 * Inside `act`, so that the state changes made by the timers are drawn before the next check.
 */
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
  // Dismissing a sheet that was never open must neither report a close nor keep the next `present`
  // from working.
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
  // No time passes after `present`, so the dismissal arrives while the sheet is still opening and
  // has to be carried out later.
  ask('dismiss')
  settle()
  expect(screen.queryByText('Body')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(1)
})

it('is not closed by a press that was meant for the page, when it comes up by itself', () => {
  const sheet = createRef<SheetHandle>()
  render(
    <AeroBottomSheet bottomSheetRef={sheet} isUnasked>
      <Text>Was it an allergy?</Text>
    </AeroBottomSheet>,
  )
  act(() => sheet.current?.present())
  // The first press comes 300 ms after presenting and must be ignored; once all timers have run,
  // the same press closes the sheet.
  act(() => jest.advanceTimersByTime(300))
  const pressBeside = () => fireEvent.press(screen.getByTestId('backdrop'))
  pressBeside()
  settle()
  expect(screen.getByText('Was it an allergy?')).toBeTruthy()
  pressBeside()
  settle()
  expect(screen.queryByText('Was it an allergy?')).toBeNull()
})
