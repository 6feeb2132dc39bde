/*
 * Runs the two renewal thunks against a fake service on a faked clock and checks which requests
 * leave. Rendered hooks create the subscriptions, and a set shared through `Asked` tells `renew`
 * what the page shows. Each thunk is dispatched by hand as time moves.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import type { AppStore } from '@/core/store'
import { Asked } from './asked'
import { useGetBabyQuery } from './babiesApi'
import { startFakeService } from './fakeService'
import { useGetAllRecipesQuery, useGetListsQuery } from './recipesApi'
import { renew, renewPath } from './renew'
import { useGetLogsForBabyQuery } from './trackerApi'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promises settle between timers, so answers arrive and hooks rerender
 * inside `act`.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

const showIn = (store: ReturnType<typeof startFakeService>['store'], ask: () => void, asked = new Set<string>()) =>
  renderHook(ask, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <Asked value={asked}>{children}</Asked>
      </Provider>
    ),
  })

it('asks anew for what a page shows of the family, once it is old', async () => {
  const { store, sent } = startFakeService(() => ({ body: [] }))
  const page = new Set<string>()
  const show = (ask: () => void, asked?: Set<string>) => showIn(store, ask, asked)
  show(() => void useGetBabyQuery('mia'))
  show(() => {
    useGetListsQuery('mia')
    useGetAllRecipesQuery()
  }, page)
  await pass(59)
  // Emptying `sent` makes the later expectations count new requests only.
  expect(sent.splice(0)).toHaveLength(3)

  const lookAgain = () => act(() => (store as unknown as AppStore).dispatch(renew(page)))
  lookAgain()
  await pass(1)
  expect(sent).toHaveLength(0)
  // At 60 s the lists are old enough; the second look finds their request under way and adds none.
  lookAgain()
  lookAgain()
  await pass(1)
  expect(sent.map(({ call }) => call)).toEqual(['GET /v2/recipes/mia/lists'])
})

it('asks for the logs again and again as long as they show, and never twice at once', async () => {
  const began = Date.now()
  const asked: number[] = []
  let seconds = 0
  const { store } = startFakeService(async ({ call }) => {
    if (call.endsWith('/logs')) asked.push((Date.now() - began) / 1000)
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000))
    return { body: {} }
  })
  const { unmount } = showIn(store, () => {
    useGetLogsForBabyQuery('mia')
    useGetAllRecipesQuery()
  })
  const stayFor = async (time: number) => {
    for (let passed = 0; passed < time; passed += 5) {
      await pass(5)
      act(() => (store as unknown as AppStore).dispatch(renewPath()))
    }
  }
  await stayFor(100)
  seconds = 50
  await stayFor(100)
  unmount()
  await stayFor(100)
  // Instant answers give 0, 40 and 80. The request of 120 takes 50 s, so it is still pending at
  // 160 and the next leaves at 170; after unmounting at 200 no subscription is left.
  expect(asked).toEqual([0, 40, 80, 120, 170])
})
