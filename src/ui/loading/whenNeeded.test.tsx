import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { onNetworkChange } from '@/platform/network'
import { whenNeeded } from './whenNeeded'

jest.mock('@/platform/network')

it('tries again when the connection comes back', async () => {
  let reconnect = () => {}
  jest.mocked(onNetworkChange).mockImplementation((listener) => {
    reconnect = () => listener({ isConnected: true })
    return () => {}
  })
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'))
  load.mockResolvedValue(() => <Text>Read me</Text>)
  const Late = whenNeeded(load)
  render(<Late />)
  await act(async () => {})
  expect(screen.queryByText('Read me')).toBeNull()
  await act(async () => reconnect())
  expect(screen.getByText('Read me')).toBeVisible()
})
