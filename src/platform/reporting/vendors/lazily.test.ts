/*
 * Checks that `lazily` loads once, keeps the order of calls and survives one that throws.
 */
import { lazily } from './lazily'

it('holds calls back until the client is there, and a failing one harms no other', async () => {
  const heard: string[] = []
  const load = jest.fn(async () => (event: string) => heard.push(event))
  const { client, send } = lazily(load)
  send((tell) => tell('first'))
  send(() => {
    throw new Error('refused')
  })
  send((tell) => tell('second'))
  // Three calls are lined up by now, but loading waits for an idle moment.
  expect(load).not.toHaveBeenCalled()
  await client()
  expect(heard).toEqual(['first', 'second'])
  expect(load).toHaveBeenCalledTimes(1)
})
