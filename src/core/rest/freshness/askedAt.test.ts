/*
 * Takes one cache entry through a first answer, a failed renewal and a successful one, reading
 * `askedAt` during and after each.
 */
import { babiesApi } from '../endpoints/babiesApi'
import { startFakeService } from '../fakeService'
import { askedAt } from './askedAt'

const { getBaby } = babiesApi.endpoints

it('tells for which moment an answer speaks, also while it is renewed and after that has failed', async () => {
  let answer = (_status: number) => {}
  const { store } = startFakeService(async () => {
    const status = await new Promise<number>((resolve) => (answer = resolve))
    return { status, body: { id: 'mia' } }
  })
  const now = jest.spyOn(Date, 'now')
  const moment = () => askedAt(getBaby.select('mia')(store.getState()))
  const ask = async (startedAt: number, endedAt: number, status: number) => {
    now.mockReturnValue(startedAt)
    const asked = store.dispatch(getBaby.initiate('mia', { forceRefetch: true }))
    // Lets the request reach the service, which puts its own resolver into `answer`; called
    // earlier, `answer` would settle nothing.
    await new Promise(setImmediate)
    const meanwhile = moment()
    now.mockReturnValue(endedAt)
    answer(status)
    await asked
    return [meanwhile, moment()]
  }
  expect(await ask(1000, 1500, 200)).toEqual([0, 1000])
  expect(await ask(2000, 2500, 500)).toEqual([1000, 1000])
  // The renewal started at 3000 counts only once it has succeeded.
  expect(await ask(3000, 3500, 200)).toEqual([1000, 3000])
})
