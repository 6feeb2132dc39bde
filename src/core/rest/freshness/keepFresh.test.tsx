/*
 * Mounts query hooks under page sets and moves a fake clock, to see which answers are asked for
 * again and when. The first test drives `refetchShown`, which renews from an age of 60 s on. The
 * second calls `keepFresh` every 5 s and checks a log of what was sent at which second.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import type { AppStore } from '@/core/store'
import { useGetBabyQuery } from '../endpoints/babiesApi'
import { useGetAllRecipesQuery, useGetListsQuery } from '../endpoints/recipesApi'
import { useGetCurrentSkillsQuery } from '../endpoints/stagesApi'
import { useGetLogsForBabyQuery } from '../endpoints/trackerApi'
import { startFakeService } from '../fakeService'
import { keepFresh, refetchShown } from './keepFresh'
import { PageReads } from './pageReads'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

/**
 * Without a set the hook gets a fresh one, so what it reads counts for no page under test.
 */
const showIn = (store: ReturnType<typeof startFakeService>['store'], ask: () => void, asked = new Set<string>()) =>
  renderHook(ask, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <PageReads value={asked}>{children}</PageReads>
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
  expect(sent.splice(0)).toHaveLength(3)

  const lookAgain = () => act(() => (store as unknown as AppStore).dispatch(refetchShown(page)))
  // At 59 s the answers are a second short of the limit, so this sends nothing. At 60 s the same
  // look does, and the one right after it joins the request under way.
  lookAgain()
  await pass(1)
  expect(sent).toHaveLength(0)
  lookAgain()
  lookAgain()
  await pass(1)
  // The baby is just as old but isn't read by `page`; the recipes are read by it but aren't
  // selected by the family tags.
  expect(sent.map(({ call }) => call)).toEqual(['GET /v2/recipes/mia/lists'])
})

it('keeps all that tells of reactions young as long as a page reads any of it, and never asks twice at once', async () => {
  const began = Date.now()
  const asked: string[] = []
  let seconds = 0
  const { store } = startFakeService(async ({ call }) => {
    asked.push(`${(Date.now() - began) / 1000} ${call.split('/').at(-1)}`)
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000))
    return { body: {} }
  })
  const [meals, article] = [new Set<string>(), new Set<string>()]
  showIn(store, () => void useGetLogsForBabyQuery('mia'))
  showIn(store, () => void useGetBabyQuery('mia'), article)
  const { unmount } = showIn(store, () => void useGetCurrentSkillsQuery({ babyId: 'mia' }), meals)
  const stayOn = async (page: Set<string>, time: number) => {
    for (let passed = 0; passed < time; passed += 5) {
      await pass(5)
      act(() => (store as unknown as AppStore).dispatch(keepFresh(page)))
    }
  }
  const each = (moment: number) => ['logs', 'mia', 'current'].map((name) => `${moment} ${name}`)
  await stayOn(article, 100)
  expect(asked.splice(0)).toEqual(each(0))
  seconds = 50
  await stayOn(meals, 100)
  // At the first look, at 105 s, the answers of 0 s are long past the limit of 40 s. The next take
  // 50 s, and no look repeats them meanwhile. Age counts from the start of a request, so they are
  // already too old when they arrive at 155 s.
  expect(asked.splice(0).sort()).toEqual([...each(105), ...each(155)].sort())
  // Answers from a clock that was wrong would be young for hours.
  seconds = 0
  await pass(60)
  jest.setSystemTime(began - 3600_000)
  await stayOn(meals, 10)
  // The answers now seem to start over an hour ahead, and only the absolute difference makes them
  // old. The first look renews them, the second finds them young: three calls, not six.
  expect(asked.splice(0)).toHaveLength(3)
  unmount()
  await stayOn(article, 100)
  expect(asked).toEqual([])
})
