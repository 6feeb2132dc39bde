import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import type { AppStore } from '@/core/store'
import { Asked } from './asked'
import { useGetBabyQuery } from './babiesApi'
import { startFakeService } from './fakeService'
import { useGetAllRecipesQuery, useGetListsQuery } from './recipesApi'
import { renew } from './renew'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

it('asks anew for what a page shows of the family, once it is old', async () => {
  const { store, sent } = startFakeService(() => ({ body: [] }))
  const page = new Set<string>()
  const show = (ask: () => void, asked = new Set<string>()) =>
    renderHook(ask, {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>
          <Asked value={asked}>{children}</Asked>
        </Provider>
      ),
    })
  show(() => void useGetBabyQuery('mia'))
  show(() => {
    useGetListsQuery('mia')
    useGetAllRecipesQuery()
  }, page)
  await pass(59)
  expect(sent.splice(0)).toHaveLength(3)

  const lookAgain = () => act(() => (store as unknown as AppStore).dispatch(renew(page)))
  lookAgain()
  await pass(1)
  expect(sent).toHaveLength(0)
  lookAgain()
  lookAgain()
  await pass(1)
  expect(sent.map(({ call }) => call)).toEqual(['GET /v2/recipes/mia/lists'])
})
