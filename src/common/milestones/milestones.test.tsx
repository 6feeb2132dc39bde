/*
 * Runs `useBadgeWatch` on a test store with a faked network and checks which pop-ups it asks for.
 * A test queues the service's answers for a baby, sets the baby's path, fills the cached record or
 * leaves it empty, and then lets fake timers run through the polling. The store outlives the tests
 * and only its API state is reset, so each test has a baby of its own or replaces that baby's
 * answers.
 */
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { startTestStore } from '@/app/store/startTestStore'
import { apiSlice, milestonesApi } from '@/core/rest'
import { setTokens } from '@/core/session'
import { allergenFree } from '@/model/allergens'
import { MilestonePopup } from './MilestonePopup'
import { useBadgeWatch } from './useBadgeWatch'

const fine = () => 'fine'
/**
 * Read when `whenToPraise` is called, so a test can still replace it. Jest lifts the mock above
 * the imports and lets its factory use this variable only because the name starts with `mock`.
 */
let mockAnswer: (allergens: readonly string[]) => string = fine
jest.mock('@/common/reactions/answer', () => ({ whenToPraise: async () => mockAnswer }))

const record = (...foodsTriedIds: string[]) => ({ foodsTriedIds, foodTypesTried: ['Fruit'], allergensTried: [] })

const answers: Record<string, object[]> = {}
const store = startTestStore()

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(MilestonePopup, 'show')
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { url } = request as Request
    const [, babyId = ''] = /babies\/([^/]+)\/milestones/.exec(url) ?? []
    // Every other request is answered with the last part of its address as the name, which is how
    // a text about the baby `ivy` comes to contain that word.
    if (!babyId) return Response.json({ name: url.split('/').at(-1) })
    const waiting = answers[babyId] ?? []
    // Answers leave the queue until one remains, and that one repeats: of three, the third request
    // and all later ones get the last. A baby without a queue gets an empty object.
    return Response.json(waiting.length > 1 ? waiting.shift() : (waiting[0] ?? {}))
  })
  store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))
})
afterEach(() => {
  mockAnswer = fine
  jest.mocked(MilestonePopup.show).mockClear()
  store.dispatch(apiSlice.util.resetApiState())
})

/** A parent opens whatever a food is logged from, and saves at once. */
const watchBadges = (babyId: string) => {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  // This call settles the record before the log; the function that it returns starts the check.
  return renderHook(() => useBadgeWatch(babyId), { wrapper }).result.current()
}

/**
 * Fills a cache entry as if the service had answered, so the hook finds it without a request.
 */
const know = (endpointName: string, arg: string, value: object) =>
  store.dispatch(apiSlice.util.upsertQueryEntries([{ endpointName, arg, value }] as never))
const onPath = (babyId: string, orvantaVersion: 'v2' | 'v3') => know('getFlags', babyId, { orvantaVersion })

it('shows one badge once the service has counted the log, however late', async () => {
  // The first answers equal the known record, so the check has to keep asking until the banana
  // appears, and must then stop without a second badge.
  answers.mia = [record(), record(), record('banana')]
  onPath('mia', 'v3')
  know('getMilestones', 'mia', record())
  watchBadges('mia')()
  await jest.advanceTimersByTimeAsync(5000)
  expect(jest.mocked(MilestonePopup.show).mock.calls).toEqual([[expect.objectContaining({ title: '1 Food Tried' })]])
  expect(milestonesApi.endpoints.getMilestones.select('mia')(store.getState()).data).toEqual(record('banana'))
})

it('takes an answer that is still on its way as the state before the first log', async () => {
  // Nothing is cached here. The first answer has to count as the state before, although it arrives
  // after `showBadges` was called; were the one with the banana taken instead, no difference would
  // be left to celebrate.
  answers.zoe = [record(), record('banana')]
  onPath('zoe', 'v3')
  const showBadges = watchBadges('zoe')
  showBadges()
  await jest.advanceTimersByTimeAsync(1000)
  expect(MilestonePopup.show).toHaveBeenCalledTimes(1)
})

it('tells of nothing twice when two logs follow each other', async () => {
  answers.ann = [record('banana'), record('banana', 'egg')]
  onPath('ann', 'v3')
  know('getMilestones', 'ann', record())
  watchBadges('ann')()
  // The first check still runs, so this one begins with its result, which has the banana. From the
  // cached empty record it would announce the first food again.
  watchBadges('ann')()
  await jest.advanceTimersByTimeAsync(6000)
  expect(MilestonePopup.show).toHaveBeenCalledTimes(1)
})

it('celebrates nothing that the baby has reacted to', async () => {
  answers.ida = [record(), record('egg')]
  onPath('ida', 'v3')
  const showBadges = watchBadges('ida')
  const arg = {
    type: 'mutation',
    endpointName: 'createLog',
    originalArgs: { babyId: 'ida', reactions: ['Hives'] },
  }
  // The fake clock stands still here, so the reaction has the same time as the start of the watch,
  // which `hasReacted` still counts as a new one.
  const meta = { requestStatus: 'fulfilled', requestId: 'hives', fulfilledTimeStamp: Date.now(), arg }
  store.dispatch({ type: 'api/executeMutation/fulfilled', meta, payload: {} })
  // The reaction has to be stored before this call, which decides whether the save is celebrated;
  // the polling comes later.
  showBadges()
  await jest.advanceTimersByTimeAsync(5000)
  expect(MilestonePopup.show).not.toHaveBeenCalled()
})

const titles = () => jest.mocked(MilestonePopup.show).mock.calls.map(([{ title, text }]) => [title, text])

it.each([
  ['the badge of a first allergen when it is fine', fine, [['Keep it up', expect.stringContaining('ivy')]]],
  [
    'one also when the baby has reacted to another before',
    (allergens: readonly string[]) => (allergens.includes('soy') ? 'allergic' : 'fine'),
    [['Keep it up', expect.stringContaining('ivy')]],
    ['soy', 'dairy', 'fish', 'sesame'],
  ],
  ['none when it may have caused a reaction', ([egg]: readonly string[]) => (egg ? 'suspected' : 'fine'), []],
  ['none when nobody knows', () => 'notKnown', []],
] as [string, typeof mockAnswer, unknown[], string[]?][])('shows %s', async (_, answer, shown, earlier = []) => {
  // Only the egg is new, and only new allergens are asked about. In the second case the record
  // grows from four to five, and soy would silence the badge if the earlier ones were passed
  // along.
  answers.ivy = [{ ...record('apple', 'egg'), allergensTried: [...earlier, 'egg'] }]
  onPath('ivy', 'v3')
  know('getMilestones', 'ivy', { ...record('apple'), allergensTried: earlier })
  mockAnswer = answer
  watchBadges('ivy')()
  await jest.advanceTimersByTimeAsync(5000)
  expect(titles()).toEqual(shown)
})

it.each([
  [
    'what the service says of the foods',
    { categories: [{ name: 'Meat' }], attributes: { allergens: allergenFree([]) } },
  ],
  ['the record, where an answer found again names only their ids', undefined],
])('on the older path counts the foods of one save by %s', async (_, item) => {
  // Nine foods and the egg make the 10 that the text must name. With an `item` the egg is added on
  // the client; without one the count comes from the record that is fetched again.
  const eaten = Array.from({ length: 9 }, (_each, index) => `food ${index}`)
  answers.leo = [record(...eaten, 'egg')]
  onPath('leo', 'v2')
  know('getMilestones', 'leo', record(...eaten))
  watchBadges('leo')([{ food: { id: 'egg' }, item }])
  await jest.advanceTimersByTimeAsync(1000)
  const shown = jest.mocked(MilestonePopup.show).mock.lastCall?.[0]
  expect(shown?.text).toContain('has tried 10 foods')
})
