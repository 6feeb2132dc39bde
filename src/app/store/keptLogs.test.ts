/*
 * Sends a log through the real app store with only fetch replaced, and checks that it stays in
 * keptLogs through two refusals and leaves with the first success.
 */
import { selectUnsavedReactions, sendKept } from '@/common/logging/kept'
import { setTokens, setUser } from '@/core/session'
import { createAppStore } from './create'

/**
 * Each request takes the next answer from this queue. Once it is empty, requests succeed with the
 * stored log.
 */
const answers: (() => Response | Promise<never>)[] = []
const sent: string[] = []
const stored = { baby: { id: 'mia' }, food: { id: 'egg' }, log: { id: 'log-1' } }

beforeEach(() => {
  sent.length = 0
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request
    sent.push(`${method} ${new URL(url).pathname}`)
    return answers.shift()?.() ?? new Response(JSON.stringify(stored))
  })
})

const egg = { babyId: 'mia', foodId: 'egg', calendarKey: '2027-01-01', ts: 5, notes: 'Half', reactions: ['Hives'] }

it('keeps a log until the service has it', async () => {
  const { store } = createAppStore()
  store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: 'refresh' }))
  store.dispatch(setUser({ id: 'ana' } as never))
  const kept = () => Object.values(store.getState().keptLogs)
  answers.push(() => new Response('{}', { status: 500 }))
  const { error } = await sendKept('createLog', egg, { form: 'log egg', title: 'Egg' })
  expect(error).toBeTruthy()
  expect(kept()).toMatchObject([{ owner: 'ana', title: 'Egg', write: 'createLog', args: egg }])
  expect(selectUnsavedReactions(store.getState(), 'mia')).toMatchObject([{ foodId: 'egg', reactions: ['Hives'] }])

  const corrected = { ...egg, notes: 'All of it' }
  answers.push(() => new Response('{}', { status: 500 }))
  // The same form sends again, so the corrected text replaces the kept entry instead of adding a
  // second one.
  await sendKept('createLog', corrected, { form: 'log egg', title: 'Egg' })
  expect(kept()).toMatchObject([{ args: corrected }])
  // Nothing is queued any more, so this request succeeds and the entry goes.
  await sendKept('createLog', corrected, { form: 'log egg', title: 'Egg' })
  expect(kept()).toEqual([])
})
