/*
 * Checks that a component whose first load fails draws nothing until a retry succeeds.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { retryNow } from '@/core/rest/freshness/retrying'
import { whenNeeded } from './whenNeeded'

it('tries again when the connection comes back', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'))
  load.mockResolvedValue(() => <Text>Read me</Text>)
  const Late = whenNeeded(load)
  render(<Late />)
  // Lets the rejected load settle, so that the retry below is a second try.
  await act(async () => {})
  expect(screen.queryByText('Read me')).toBeNull()
  await act(async () => retryNow())
  expect(screen.getByText('Read me')).toBeVisible()
})
