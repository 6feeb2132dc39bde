import { dropKept, letWait } from '@/common/logging/kept'
import { keepOnly, sendParts } from './parts'

jest.mock('@/common/logging/kept', () => ({
  dropKept: jest.fn(),
  keep: jest.fn(),
  letWait: jest.fn(),
  sendKept: jest.fn(),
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
  expect(letWait).toHaveBeenCalledWith('log c')

  expect(await sendParts('log', [part('c')], inTurn)).toBe(true)
  expect(dropKept).toHaveBeenCalledWith('log b')
  expect(dropKept).not.toHaveBeenCalledWith('log c')
  keepOnly('log')
  expect(dropKept).toHaveBeenCalledWith('log c')

  expect(await sendParts('other', [part('a', false), part('b')], { areTogether: true, onStored })).toBe(false)
  expect(done).toContain('stored b')
})
