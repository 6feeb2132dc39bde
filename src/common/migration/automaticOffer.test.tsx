/*
 * Drives the shared offer with fake timers and counts how often its sheet is presented.
 */
import { act, render } from '@testing-library/react-native'
import { createRef } from 'react'
import { View } from 'react-native'
import { BottomSheetModal, type SheetHandle } from '@/ui'
import { automaticOffer } from './automaticOffer'

const sheet = {
  present: jest.fn(),
  dismiss: jest.fn(),
  snapToIndex: jest.fn(),
  snapToPosition: jest.fn(),
  phase: () => 'closed' as const,
}
/**
 * Passes a function, since the offer looks up its sheet only when the wait is over.
 */
const plan = () => automaticOffer.plan(() => sheet)

beforeEach(() => {
  jest.useFakeTimers()
  // The offer's state lives in its module and would carry over between tests. Resetting may
  // dismiss a sheet still shown, so the mocks are cleared afterwards.
  automaticOffer.reset()
  jest.clearAllMocks()
})

it('is made once after a while, and again only when another one stands', () => {
  plan()
  jest.advanceTimersByTime(2999)
  expect(sheet.present).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  plan()
  jest.advanceTimersByTime(3000)
  expect(sheet.present).toHaveBeenCalledTimes(1)

  automaticOffer.close()
  expect(sheet.dismiss).toHaveBeenCalledTimes(1)
  plan()
  jest.advanceTimersByTime(3000)
  expect(sheet.present).toHaveBeenCalledTimes(1)

  // After close the offer still counts as made; only reset allows another.
  automaticOffer.reset()
  plan()
  jest.advanceTimersByTime(3000)
  expect(sheet.present).toHaveBeenCalledTimes(2)
})

it('is not made when it was taken back in time', () => {
  plan()
  automaticOffer.cancel()
  jest.advanceTimersByTime(3000)
  expect(sheet.present).not.toHaveBeenCalled()
})

it('waits while something else asks for attention', () => {
  const release = automaticOffer.hold()
  plan()
  jest.advanceTimersByTime(9000)
  expect(sheet.present).not.toHaveBeenCalled()
  // The checks at 3000, 6000 and 9000 each found the holder and planned anew, so the next comes at
  // 12000.
  release()
  jest.advanceTimersByTime(3000)
  expect(sheet.present).toHaveBeenCalledTimes(1)
})

it('never covers a sheet that a parent is using', () => {
  const inUse = createRef<SheetHandle>()
  render(
    <BottomSheetModal ref={inUse}>
      <View />
    </BottomSheetModal>,
  )
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
  act(() => inUse.current?.present())
  pass(1000)
  plan()
  pass(9000)
  expect(sheet.present).not.toHaveBeenCalled()
  act(() => inUse.current?.dismiss())
  pass(1000)
  // Counted from the plan, the last check ran at 9000; the next, at 12000, falls within this pass
  // and finds the sheet closed.
  pass(3000)
  expect(sheet.present).toHaveBeenCalledTimes(1)
})
