/*
 * Shows a baby and their progress in one hook, takes the fake service down and then forgets the
 * worded answers. The baby has to come through the reset because it is put back into the cache,
 * while progress turns undefined and is asked for in vain.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { apiSlice } from '../apiSlice'
import { useGetBabyQuery } from '../endpoints/babiesApi'
import { useGetProgressQuery } from '../endpoints/progressApi'
import { startFakeService } from '../fakeService'
import { forgetWords } from './forgetWords'

it('keeps showing whose data it is when the language changes without a connection', async () => {
  const service = { isDown: false }
  const { store, calls } = startFakeService(() => (service.isDown ? { status: 503 } : { body: { name: 'Mia' } }))
  const { result } = renderHook(
    () => ({ baby: useGetBabyQuery('mia').currentData, progress: useGetProgressQuery({ babyId: 'mia' }).currentData }),
    { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> },
  )
  await waitFor(() => expect(result.current.progress).toBeDefined())
  const { baby } = result.current
  service.isDown = true
  await act(async () => {
    store.dispatch(forgetWords())
  })
  expect(result.current).toEqual({ baby, progress: undefined })
  // Three calls, not four: the baby that was put back counts as answered, so its mounted hook
  // sends nothing.
  expect(calls()).toEqual(['GET /v2/babies/mia', 'GET /v3/progress/mia', 'GET /v3/progress/mia'])

  // Its answer is still in use, so it follows changes as before.
  service.isDown = false
  act(() => {
    store.dispatch(apiSlice.util.invalidateTags(['Baby']))
  })
  // The first three calls are skipped, or the baby's very first request would satisfy this at
  // once.
  await waitFor(() => expect(calls().slice(3)).toContain('GET /v2/babies/mia'))
})
