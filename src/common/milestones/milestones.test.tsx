import { configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { rootReducer } from '@/app/store/create'
import { apiSlice, milestonesApi } from '@/core/rest'
import { setActiveBabyId, setTokens } from '@/core/session'
import { provideStore } from '@/core/store/access'
import { MilestonePopup } from './MilestonePopup'
import { useMilestonesTracker } from './useMilestonesTracker'

const record = (...foodsTriedIds: string[]) => ({ foodsTriedIds, foodTypesTried: ['Fruit'], allergensTried: [] })

const answers: Record<string, object[]> = {}
const store = configureStore({
  reducer: rootReducer,
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(apiSlice.middleware),
  enhancers: (defaults) => defaults({ autoBatch: false }),
})
provideStore(store)

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(MilestonePopup, 'show')
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const [, babyId = ''] = /babies\/([^/]+)\/milestones/.exec((request as Request).url) ?? []
    const waiting = answers[babyId] ?? []
    return Response.json(waiting.length > 1 ? waiting.shift() : (waiting[0] ?? {}))
  })
  store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))
  store.dispatch(setActiveBabyId('mia'))
})
afterEach(() => {
  jest.mocked(MilestonePopup.show).mockClear()
  store.dispatch(apiSlice.util.resetApiState())
})

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
const tracker = () => renderHook(useMilestonesTracker, { wrapper }).result.current
const know = (arg: string, value: object) =>
  store.dispatch(apiSlice.util.upsertQueryEntries([{ endpointName: 'getMilestones', arg, value }] as never))

it('shows one badge once the service has counted the log, however late', async () => {
  answers.mia = [record(), record(), record('banana')]
  know('mia', record())
  const { captureCurrentState, checkForNewMilestones } = tracker()
  captureCurrentState('mia')
  const checked = checkForNewMilestones('mia')
  await jest.advanceTimersByTimeAsync(5000)
  await checked
  expect(jest.mocked(MilestonePopup.show).mock.calls).toEqual([[expect.objectContaining({ title: '1 Food Tried' })]])
  expect(milestonesApi.endpoints.getMilestones.select('mia')(store.getState()).data).toEqual(record('banana'))
})

it('never compares a baby with another one', async () => {
  answers.leo = [record('a')]
  know('mia', record())
  const { captureCurrentState, checkForNewMilestones } = tracker()
  captureCurrentState('mia')
  captureCurrentState('leo')
  const checked = checkForNewMilestones('leo')
  await jest.advanceTimersByTimeAsync(6000)
  await checked
  expect(MilestonePopup.show).not.toHaveBeenCalled()
})
