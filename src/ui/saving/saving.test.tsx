/*
 * Plays whole stories of saving through the rendered components: `Note` is a sheet opened by name,
 * `Report` a page that saves by itself. Each save is parked in `sent` until the test calls
 * `answer`, so a sheet or page can be left while its save still runs. What is open, running or
 * refused is held outside the components, which is why it can outlast them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Button, Text, TextInput } from 'react-native'
import { AeroBottomSheet } from '../sheets'
import { CustomToast } from '../toasts'
import { OpenSheets, onGivenUp, openSheet, useOpenSheet } from './openSheet'
import type { Outcome } from './saves'
import { useSave } from './useSave'

jest.useFakeTimers()

let sent: { text: string; answer: (outcome: Outcome) => void }[] = []
/**
 * The entry is there as soon as `send` is called, so the length of `sent` tells how many saves
 * really went out.
 */
const send = (text: string) => new Promise<Outcome>((answer) => sent.push({ text, answer }))
/**
 * Answers the latest save only. The async `act` lets what waits for the answer run before the next
 * check.
 */
const answer = (outcome: Outcome) => act(async () => sent.at(-1)?.answer(outcome))
const settle = () => act(async () => jest.advanceTimersByTime(500))
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)))
/**
 * Gives null for a closed sheet, where a `getBy` query would throw.
 */
const field = () => screen.queryByLabelText('Note')

/**
 * The text is state of this component and not of the sheet's content, which is gone while the
 * sheet is closed.
 */
function Note() {
  const [text, setText] = useState('')
  const { sheet, save } = useOpenSheet('Note not saved')
  return (
    <AeroBottomSheet bottomSheetRef={sheet.sheet} onDismiss={sheet.onDismiss}>
      <TextInput aria-label="Note" value={text} onChangeText={setText} />
      <Text>{sheet.failure}</Text>
      <Button title="Save" onPress={() => save(() => send(text))} />
    </AeroBottomSheet>
  )
}
const open = async (name: string) => {
  // For a name that is still open the new element is dropped, and the old one comes back with its
  // text.
  act(() => openSheet(name, <Note />))
  await settle()
}

beforeEach(() => {
  sent = []
})

it('keeps what was typed into a form that was left, until that is stored', async () => {
  render(
    <>
      <OpenSheets />
      <CustomToast />
    </>,
  )
  await open('one')
  fireEvent.changeText(screen.getByLabelText('Note'), 'Ate half')
  await press('Save')
  // The save still runs, so closing neither gives the sheet up nor shows a message; it stays in
  // the list, out of sight.
  fireEvent.press(screen.getByTestId('backdrop'))
  expect(field()).toBeNull()

  // The same one again is still being saved; another one is not held up by it.
  await open('one')
  // Comes to nothing, because a save of the same name is running.
  await press('Save')
  expect(sent).toHaveLength(1)
  fireEvent.press(screen.getByTestId('backdrop'))
  await open('two')
  expect(field()?.props.value).toBe('')
  fireEvent.press(screen.getByTestId('backdrop'))

  // This is still the save of the first sheet, as the second never sent one. It is refused out of
  // sight, so a message offers the way back.
  await answer(false)
  await press('Go back to it')
  await settle()
  expect(field()?.props.value).toBe('Ate half')

  // The same way leads back for who has read the refusal and closed the sheet.
  await press('Save')
  await answer(false)
  // The refusal came while the sheet was open and was shown there; the message appears only now,
  // on closing.
  fireEvent.press(screen.getByTestId('backdrop'))
  await press('Go back to it')
  await settle()
  expect(field()?.props.value).toBe('Ate half')
  await press('Save')
  await answer(true)
  expect(sent.map(({ text }) => text)).toEqual(['Ate half', 'Ate half', 'Ate half'])
  expect(field()).toBeNull()

  // What was never sent goes with the sheet.
  await open('one')
  fireEvent.changeText(screen.getByLabelText('Note'), 'Ate nothing')
  // No save is running or refused under this name, so closing removes the sheet and its text.
  fireEvent.press(screen.getByTestId('backdrop'))
  await open('one')
  expect(field()?.props.value).toBe('')
})

it('says why something can never be saved, and lets go of it as soon as it is closed', async () => {
  const givenUp: string[] = []
  onGivenUp((name) => givenUp.push(name))
  render(<OpenSheets />)
  await open('three')
  fireEvent.changeText(screen.getByLabelText('Note'), 'Ate half')
  await press('Save')
  // Words as an answer mean that trying again is no use. Closing then gives the sheet up, tells
  // the listeners and offers no way back.
  await answer('The log is gone')
  expect(screen.getByText('The log is gone')).toBeTruthy()
  fireEvent.press(screen.getByTestId('backdrop'))
  await settle()
  expect(givenUp).toEqual(['three'])
  await open('three')
  expect(field()?.props.value).toBe('')
})

function Report() {
  const { failure, save } = useSave('Report not saved')
  return <Button title={failure || 'Report'} onPress={() => save(() => send('report'))} />
}

it('tells of a refusal in place as long as the page is there, and over every page when it is gone', async () => {
  const page = render(<Report />)
  await press('Report')
  await answer(false)
  await press('Report not saved')
  // The second save is still running here. With the page gone its refusal can't be shown in place
  // and goes to a message instead.
  page.unmount()
  await answer(false)
  // Drawn only after the refusal, and it still shows it: the message waits outside the component.
  render(<CustomToast />)
  expect(screen.getByText('Report not saved')).toBeTruthy()
})
