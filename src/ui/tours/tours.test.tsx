/*
 * Checks that ending a tour either way is remembered across mounts and that a reset brings it
 * back.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { deviceStorage } from '@/platform'
import { useWalkthroughContext, WalkthroughProvider } from './WalkthroughProvider'

jest.mock('@/core/reports', () => ({
  logCustomEvent: jest.fn(),
  BRAZE_EVENTS: { WalkthroughClosed: 'walkthrough_closed', WalkthroughCompleted: 'walkthrough_completed' },
}))

/**
 * Each call mounts a new provider, so only device storage links one visit to the next.
 */
const visit = async () => {
  const { result } = renderHook(useWalkthroughContext, {
    wrapper: ({ children }) => <WalkthroughProvider section="foods">{children}</WalkthroughProvider>,
  })
  // Lets the pending flag read settle, so that its state updates land before the result is used.
  await act(async () => {})
  return result
}

it.each([
  ['handleDone', BRAZE_EVENTS.WalkthroughCompleted],
  ['handleClose', BRAZE_EVENTS.WalkthroughClosed],
] as const)('shows a tour until %s, and again after a reset', async (end, event) => {
  await deviceStorage.clear()
  const first = await visit()
  expect(first.current.activeTooltip).toBe(1)
  act(() => first.current[end]())
  expect(first.current.activeTooltip).toBe(0)
  expect(logCustomEvent).toHaveBeenCalledWith(event, { from: 'foods' })

  const second = await visit()
  // Step 0 is also the initial state, so the next check means something only once the stored flag
  // has been read.
  await waitFor(() => expect(second.current.walkthroughHidden).toBe(true))
  expect(second.current.activeTooltip).toBe(0)
  act(() => second.current.handleReset())
  expect((await visit()).current.activeTooltip).toBe(1)
})
