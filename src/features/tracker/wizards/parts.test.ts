/*
 * Checks in which order the parts of a log are kept, sent and dropped, with the outbox mocked. The
 * fake parts write each step into `done`, and `steps` empties it as it reads, so a later check
 * doesn't see earlier steps.
 */
import { dropFromOutbox, markMaybeSent } from '@/common/logging/outbox'
import { keepOnly, sendParts } from './parts'

jest.mock('@/common/logging/outbox', () => ({
  dropFromOutbox: jest.fn(),
  putInOutbox: jest.fn(),
  markMaybeSent: jest.fn(),
  sendFromOutbox: jest.fn(),
}))

const done: string[] = []
const part = (key: string, isStored = true) => ({
  key,
  ids: [key],
  keep: (form: string) => void done.push(`keep ${form}`),
  send: async (form: string) => {
    done.push(`send ${form}`)
    return isStored
  },
})
const onStored = ([id]: readonly string[]) => void done.push(`stored ${id}`)
const steps = () => done.splice(0)

it('keeps every part of a log before the first one leaves, and nothing that was taken out of it since', async () => {
  const inTurn = { areTogether: false, onStored }
  expect(await sendParts('log', [part('a'), part('b', false), part('c')], inTurn)).toBe(false)
  expect(steps()).toEqual(['keep log a', 'keep log b', 'keep log c', 'send log a', 'stored a', 'send log b'])
  expect(markMaybeSent).toHaveBeenCalledWith('log c')

  // Only c is handed in again, so the form of b is dropped while that of c stays. The mocks aren't
  // reset in between, which is why the check that c wasn't dropped has to come before `keepOnly`.
  expect(await sendParts('log', [part('c')], inTurn)).toBe(true)
  expect(dropFromOutbox).toHaveBeenCalledWith('log b')
  expect(dropFromOutbox).not.toHaveBeenCalledWith('log c')
  keepOnly('log')
  expect(dropFromOutbox).toHaveBeenCalledWith('log c')

  // Sent together, b is stored although a is refused.
  expect(await sendParts('other', [part('a', false), part('b')], { areTogether: true, onStored })).toBe(false)
  expect(done).toContain('stored b')
})
