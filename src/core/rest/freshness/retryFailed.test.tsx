/*
 * Follows failed reads through two mechanisms. Most tests mount hooks through `show`, let the
 * service fail and count what the retry timers and `retryNow` send. The test of hanging reads
 * works without components: it holds every answer back and settles them in an order of its own, to
 * see which copy decides.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { babiesApi, useGetBabyQuery } from '../endpoints/babiesApi'
import { startFakeService } from '../fakeService'
import { dataOf, known } from '../known'
import { retryNow } from './retrying'
import { sendReadsAgain } from './sendReadsAgain'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

/** Leo, whose answer always comes, and Mia, who is shown twice. */
async function show() {
  const service = { isDown: true, name: 'Mia' }
  const { store, sent, calls } = startFakeService(({ call }) =>
    call.endsWith('mia') ? { status: service.isDown ? 503 : 200, body: { name: service.name } } : {},
  )
  const shown: string[] = []
  const { unmount } = renderHook(
    () => {
      useGetBabyQuery('leo')
      // Both hooks for Mia share one cache entry, so a single request serves them, as the first
      // calls below confirm.
      useGetBabyQuery('mia')
      const baby = known(useGetBabyQuery('mia'))
      const looks = dataOf(baby)?.name ?? baby.state
      // Only changes are noted, so a retry that fell back to 'loading' on screen would leave a
      // trace in `shown`.
      if (shown.at(-1) !== looks) shown.push(looks)
    },
    { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> },
  )
  await pass(0)
  expect(calls()).toEqual(['GET /v2/babies/leo', 'GET /v2/babies/mia'])
  /** What has been asked since the last time. */
  const asked = () => sent.splice(0).map(({ call }) => call.replace('GET /v2/babies/', ''))
  asked()
  return { service, store, asked, shown, unmount }
}

it('asks again for what failed, ever more patiently, until it is there', async () => {
  const { service, asked, shown } = await show()
  await pass(30)
  // Pauses of 4, 8 and 16 s put the retries at 4, 12 and 28 s.
  expect(asked()).toEqual(['mia', 'mia', 'mia'])
  await pass(600)
  // Next come 60 and 124 s, then every 120 s up to 604 s: six in this stretch.
  expect(asked().length).toBeLessThan(8)

  service.isDown = false
  await act(async () => {
    // Connection and app come back together.
    retryNow()
    retryNow()
  })
  await pass(0)
  // The first `retryNow` marks the retry as under way before it returns, so the second sends
  // nothing.
  expect(asked()).toEqual(['mia'])
  expect(shown).toEqual(['loading', 'failed', 'Mia'])
  retryNow()
  await pass(600)
  expect(asked()).toEqual([])
})

it('keeps an answer whose renewal failed, and renews it later', async () => {
  const { service, store, asked, shown } = await show()
  service.isDown = false
  await pass(4)
  Object.assign(service, { isDown: true, name: 'Mia Rose' })
  act(() => {
    store.dispatch(babiesApi.util.invalidateTags(['Baby']))
  })
  await pass(1)
  service.isDown = false
  await pass(4)
  // The retry at 4 s, both babies because of the tag, and Mia's retry 4 s after her renewal
  // failed. That failure never reaches `shown`, as the old answer stays in place.
  expect(asked()).toEqual(['mia', 'leo', 'mia', 'mia'])
  expect(shown).toEqual(['loading', 'failed', 'Mia', 'Mia Rose'])
})

it('sends a hanging read once more for a parent who asks again, but no write, and takes the first that succeeds', async () => {
  const answers: ((answer: { status?: number; body?: object }) => void)[] = []
  const { store, calls } = startFakeService(() => new Promise((resolve) => answers.push(resolve)))
  const read = store.dispatch(babiesApi.endpoints.getBaby.initiate('mia'))
  void store.dispatch(babiesApi.endpoints.deleteBaby.initiate('leo'))
  await pass(0)
  sendReadsAgain()
  await pass(0)
  expect(calls()).toEqual(['GET /v2/babies/mia', 'DELETE /v2/babies/leo', 'GET /v2/babies/mia'])
  // Answers stand in the order of the calls: 0 is the read, 1 the write, 2 the copy. The copy's
  // failure settles nothing while the first read is still out.
  answers[2]?.({ status: 503 })
  await pass(0)
  answers[0]?.({ body: { name: 'Mia' } })
  expect(await read).toMatchObject({ data: { name: 'Mia' } })
  // An answered read has left the waiting ones, so nothing is repeated.
  sendReadsAgain()
  await pass(0)
  expect(calls()).toHaveLength(3)
})

it('asks for nothing that no screen shows any more', async () => {
  const { asked, unmount } = await show()
  unmount()
  // The retry finds no component subscribed to its answer and ends itself instead of sending.
  retryNow()
  await pass(600)
  expect(asked()).toEqual([])
})
