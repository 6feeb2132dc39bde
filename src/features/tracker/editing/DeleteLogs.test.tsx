/*
 * Drives the sheet for deleting logs through its buttons, with the write mocked. One of two logs
 * is deselected, and the other may go only after a second, unhurried press.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { FoodLog } from '@/model/logs'
import { OpenSheets, openSheet } from '@/ui'
import { DeleteLogs } from './DeleteLogs'
import { deleteLogs } from './writes'

jest.mock('./writes', () => ({ deleteLogs: jest.fn(async () => ({ outcome: true, left: [] })) }))
jest.useFakeTimers()

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await act(() => jest.advanceTimersByTimeAsync(100))
}

it('asks once more before any of several logs go, and takes no second tap for the answer', async () => {
  const logs = ['late', 'early'].map((id) => ({ id, ts: 1_798_963_200 }) as FoodLog)
  render(<OpenSheets />)
  act(() => openSheet('logs', <DeleteLogs babyId="mia" title="Egg" logs={logs} />))
  await act(() => jest.advanceTimersByTimeAsync(2000))
  // Deselects the first log, which is why only `logs[1]` is expected at the end.
  fireEvent.press(screen.getAllByRole('checkbox')[0] as never)

  await press('Delete')
  // Comes 100 ms after the first press, too soon to count as the answer.
  await press('Delete')
  expect(deleteLogs).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTimeAsync(700))
  expect(screen.getByText('Egg')).toBeTruthy()
  // About 900 ms after the first press, this one counts.
  await press('Delete')
  expect(deleteLogs).toHaveBeenCalledWith('mia', [logs[1]])
})
