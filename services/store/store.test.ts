/** @jest-environment node */
import { existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createClock } from './clock'
import { createStore } from './store'

const folder = mkdtempSync(join(tmpdir(), 'services-'))
const path = join(folder, 'deeper', 'state.json')
afterAll(() => rmSync(folder, { recursive: true }))

test('changes survive a restart, an untouched seed is made anew, and a broken file is set aside', () => {
  const open = () => createStore(createClock(), path)
  // Nothing was changed, so no save is waiting and closing writes no file.
  open().close()
  expect(existsSync(path)).toBe(false)

  const store = open()
  const note =
    () =>
    (baby: { name: string }, { newId }: { newId(kind: string): string }) => {
      // The new id becomes the name, so one value shows both that the baby was saved and that the
      // counter went on.
      baby.name = newId('log')
      return baby.name
    }
  const first = store.changeBaby('baby-mia', note())
  // Closing saves at once instead of after the delay, so the next store finds the change.
  store.close()
  const again = open()
  expect(again.state.babies['baby-mia']?.name).toBe(first)
  expect(again.changeBaby('baby-mia', note())).not.toBe(first)
  again.close()
  // The rename used up the file with the ending ".new".
  expect(readdirSync(join(folder, 'deeper'))).toEqual(['state.json'])

  jest.spyOn(console, 'warn').mockImplementation()
  // JSON that breaks off: it is set aside, and the seed gives the baby her first name again.
  writeFileSync(path, '{"state":')
  expect(open().state.babies['baby-mia']?.name).toBe('Mia')
  expect(readdirSync(join(folder, 'deeper'))).toEqual(['state.json.unreadable'])
})

test('a refused change leaves nothing behind', () => {
  const store = createStore(createClock(), null)
  // A copy, because comparing the live object with itself would prove nothing.
  const before = structuredClone(store.state.babies['baby-mia'])
  expect(() =>
    store.changeBaby('baby-mia', (baby) => {
      baby.foodLogs.pop()
      throw new Error('no')
    }),
  ).toThrow('no')
  expect(store.state.babies['baby-mia']).toEqual(before)
})
