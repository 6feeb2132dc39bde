import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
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
