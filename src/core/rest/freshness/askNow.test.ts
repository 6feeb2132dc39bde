/*
 * Checks which request `askNow` takes its answer from when others are under way, fail, hang or
 * outlast the cached entry. The fake service holds back, refuses or delays its answers, and the
 * number of calls shows whether requests were shared. The first test pins the clock, the other two
 * run on fake timers and restore the real ones at their end.
 */
import { babiesApi } from '../endpoints/babiesApi'
import { startFakeService } from '../fakeService'
import { askNow } from './askNow'

const { getBaby } = babiesApi.endpoints

it('answers with what was asked for after the call, whatever was on its way, and asks no more often than that needs', async () => {
  const waiting: ((answer: object) => void)[] = []
  const { store, calls } = startFakeService(() => new Promise((resolve) => waiting.push(resolve)))
  // All within one millisecond.
  jest.spyOn(Date, 'now').mockReturnValue(1000)
  const answer = async (body: object, status = 200) => {
    // A request reaches the service some turns after its dispatch, so this gives way until one
    // waits. The oldest is answered first.
    while (waiting.length === 0) await new Promise(setImmediate)
    waiting.shift()?.({ status, body })
  }
  const renew = () => store.dispatch(getBaby.initiate('mia', { subscribe: false, forceRefetch: true }))
  const ask = (since?: number) => store.dispatch(askNow(getBaby, 'mia', since))

  void renew()
  // The renewal started at 1000, which satisfies `since` 1000, so its answer will do. The two
  // calls without `since` reject it and share one further request, which makes 2 calls in all.
  const sinceEarlier = ask(1000)
  const both = [ask(), ask()]
  await answer({ name: 'Old' })
  expect(await sinceEarlier).toMatchObject({ data: { name: 'Old' } })
  await answer({ name: 'New' })
  expect(await Promise.all(both)).toMatchObject([{ data: { name: 'New' } }, { data: { name: 'New' } }])
  expect(calls()).toHaveLength(2)

  void renew()
  const afterRefusal = ask()
  await answer({}, 500)
  await answer({ name: 'Newest' })
  expect(await afterRefusal.unwrap()).toMatchObject({ name: 'Newest' })

  // What was known before is no answer.
  const refused = ask()
  await answer({}, 500)
  expect(await refused).toEqual({ error: expect.objectContaining({ status: 500 }) })
  await expect(refused.unwrap()).rejects.toMatchObject({ status: 500 })
})

it('waits neither for a renewal that hangs nor for its own request', async () => {
  jest.useFakeTimers()
  // Used up by the requests for mia only, as `||` stops at leo. The first hangs and is sent again
  // after 4000 ms; that answer belongs to the earlier request, so `askNow` starts its own, which
  // hangs too and is repeated by 8000 ms.
  const hangs = [true, false, true, false]
  const { store, calls } = startFakeService(({ call }) =>
    call.endsWith('leo') || hangs.shift() ? new Promise(() => {}) : { body: { name: 'Mia' } },
  )
  for (const babyId of ['leo', 'mia']) void store.dispatch(getBaby.initiate(babyId))
  const asked = store.dispatch(askNow(getBaby, 'mia'))
  await jest.advanceTimersByTimeAsync(8000)
  expect(await asked).toMatchObject({ data: { name: 'Mia' } })
  expect(calls().filter((call) => call.endsWith('leo'))).toHaveLength(1)
  jest.useRealTimers()
})

it('gets its answer also while an old one is dropped that nobody looks at', async () => {
  jest.useFakeTimers()
  const { store, calls } = startFakeService(async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000))
    return { body: { name: 'Mia' } }
  })
  const ask = async () => {
    const answer = store.dispatch(askNow(getBaby, 'mia'))
    await jest.advanceTimersByTimeAsync(3000)
    return answer
  }
  await ask()
  // The first answer came at 3000 ms, so the second request runs from 62,000 to 65,000. By the
  // library's default of 60 seconds, the unused entry falls due at 63,000, in the middle of it.
  await jest.advanceTimersByTimeAsync(59_000)
  expect(await ask()).toMatchObject({ data: { name: 'Mia' } })
  expect(calls()).toHaveLength(2)
  jest.useRealTimers()
})
