/*
 * Draws CustomToast under fake timers and checks what can be read on screen as toasts are asked
 * for, wait, get hidden or have their buttons pressed. Requests go through CustomToast, and the
 * outcome is read from the drawn words and from isToastShown, which looks at the shared `shown`
 * list. Times add up within a test, so each `pass` counts from where the one before it stopped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { InUse } from '../quiet/InUse'
import { CustomToast } from './CustomToast'
import { isToastShown, shown } from './shown'

jest.useFakeTimers()

/**
 * State set by a timer is drawn when act ends, so a timer that an effect then starts counts from
 * the next call. That is why the end of a toast's time and its 300 ms of leaving are passed in two
 * steps.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const show = (request: Parameters<typeof CustomToast.show>[0]) => act(() => CustomToast.show(request))
const sees = (words: string) => screen.queryByText(words) !== null

// The list lives in a module and outlasts a test, so it is emptied before the next drawing.
beforeEach(() => {
  act(() => shown.set([]))
  render(<CustomToast />)
})

it('shows each message for its own time, whatever comes meanwhile', () => {
  show({ message: 'One' })
  pass(2000)
  show({ text1: 'Two' })
  pass(1000)
  pass(300)
  expect([sees('One'), sees('Two')]).toEqual([false, true])
  // "Two" was asked for at 2000 and the clock now stands at 6900: a card is still there after 4900
  // ms, while the message "One" was gone by 3300.
  pass(3600)
  expect([sees('Two'), isToastShown()]).toEqual([true, true])
  pass(200)
  pass(300)
  expect([sees('Two'), isToastShown()]).toEqual([false, false])
})

it('lets the same words last longer instead of saying them twice, unless each has its own way back', () => {
  show({ message: 'Moved' })
  // Long enough for the first toast's time to run out, but it is still in the list. The second
  // request finds the same words there, keeps its id and makes it stay.
  pass(3100)
  show({ message: 'Moved' })
  pass(2900)
  expect(screen.getAllByText('Moved')).toHaveLength(1)

  const undo = [jest.fn(), jest.fn()]
  // Requests with an action are not matched by their words, so both stand side by side, each with
  // its own callback.
  for (const onPress of undo) show({ message: 'Removed', action: { text: 'Undo', onPress } })
  for (const button of screen.getAllByText('Undo')) {
    fireEvent.press(button)
    // The second press meets a toast that is already leaving and must not undo twice.
    fireEvent.press(button)
  }
  expect(undo.map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  pass(300)
  expect(sees('Removed')).toBe(false)
})

it('takes a failure away with the next success, but no way back to what was typed', () => {
  show({ type: 'error', text1: 'Refused' })
  // The action keeps this one out of isFailure; "Refused" has neither action nor subject and goes.
  show({ type: 'error', message: 'Not saved', action: { text: 'Back to it', onPress: () => {} } })
  show({ message: 'Saved' })
  pass(300)
  expect([sees('Refused'), sees('Not saved'), sees('Saved')]).toEqual([false, true, true])
})

it('says of one thing only what is true now, and takes nothing away that speaks of another', () => {
  const action = { text: 'Undo', onPress: () => {} }
  show({ message: 'Egg removed', about: 'egg', action })
  show({ type: 'error', message: 'Milk refused', about: 'milk' })
  // It replaces "Egg removed" in spite of that one's action, because both are about 'egg'. The
  // milk failure has a subject of its own, so a success leaves it alone.
  show({ message: 'Egg added', about: 'egg' })
  pass(300)
  expect([sees('Egg removed'), sees('Milk refused'), sees('Egg added')]).toEqual([false, true, true])
  act(() => CustomToast.hide('milk'))
  pass(300)
  expect([sees('Milk refused'), sees('Egg added')]).toEqual([false, true])
})

it('keeps those waiting that find no room', () => {
  for (const message of ['1', '2', '3', '4']) show({ message })
  expect(sees('4')).toBe(false)
  pass(3000)
  pass(300)
  expect(sees('4')).toBe(true)
  // The time of "4" starts when it finds room, not when it was asked for: it is still there 2900
  // ms after the others went.
  pass(2900)
  expect(sees('4')).toBe(true)
})

it('lets one wait for the parent after the other, without holding up the rest', () => {
  const visibilityTime = Number.POSITIVE_INFINITY
  for (const message of ['Soup not saved', 'Stew not saved']) show({ message, visibilityTime })
  // Endless toasts don't count as shown, and they take no room from the three below.
  expect(isToastShown()).toBe(false)
  for (const message of ['1', '2', '3']) show({ message })
  expect([sees('Soup not saved'), sees('Stew not saved'), sees('3')]).toEqual([true, false, true])
  fireEvent.press(screen.getByLabelText('Close'))
  pass(300)
  expect([sees('Soup not saved'), sees('Stew not saved')]).toEqual([false, true])
})

it('lays no message over a sheet that leads to something else, and shows it again after it', () => {
  show({ message: 'Soup not saved', visibilityTime: Number.POSITIVE_INFINITY })
  show({ message: 'Two logs not saved', isBelowSheets: true })
  // Spends 2000 of the 3000 ms that "Two logs not saved" has. The sheet stops its clock, so 1000
  // are left to pass after it closes.
  pass(2000)
  show({ message: 'Refused' })
  const seen = () => ['Soup not saved', 'Two logs not saved', 'Refused'].map(sees)
  const draw = (isOpen: boolean) =>
    screen.rerender(
      <>
        <CustomToast />
        {isOpen && <InUse />}
      </>,
    )
  draw(true)
  expect(seen()).toEqual([false, false, true])
  pass(5000)
  pass(300)
  draw(false)
  expect(seen()).toEqual([true, true, false])
  pass(1000)
  pass(300)
  expect(seen()).toEqual([true, false, false])
})

it('keeps one until it is taken away, also what was said before there was a place for it', () => {
  // Takes away what beforeEach drew, so that the request comes while nothing is there to draw it.
  screen.unmount()
  CustomToast.show({ message: 'Early', about: 'the start', visibilityTime: Number.POSITIVE_INFINITY })
  render(<CustomToast />)
  pass(60_000)
  expect(sees('Early')).toBe(true)
  act(() => CustomToast.hide('the start'))
  pass(300)
  expect(sees('Early')).toBe(false)
})
