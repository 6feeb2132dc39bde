import { settle } from '../changes/settle'
import { type SeedName, seed } from '../seeds'
import type { Baby, Occasion, State } from '../state/types'
import type { Clock } from './clock'
import { stateFile } from './file'

const SAVE_DELAY_MS = 100

export type Store = ReturnType<typeof createStore>

/** Keeps the one state. With a path it is saved there after a change; an untouched seed is made anew at each start. */
export const createStore = (clock: Clock, path: string | null) => {
  const file = path === null ? null : stateFile(path)
  const saved = file?.read()
  let state: State
  let ids: Record<string, number>
  let timer: NodeJS.Timeout | null = null
  /** Earlier versions of babies, kept while the milestones are to lag behind. */
  let replaced: { baby: Baby; at: number }[] = []

  const save = () => {
    if (timer) clearTimeout(timer)
    timer = null
    file?.write({ ids, state })
  }
  const changed = () => {
    if (file) timer ??= setTimeout(save, SAVE_DELAY_MS)
  }

  const newId = (kind: string) => {
    ids[kind] = (ids[kind] ?? 0) + 1
    return `${kind}-${ids[kind]}`
  }
  const occasion = (): Occasion => ({ now: clock.next(), timeZone: state.settings.timeZone, newId })

  const sow = (name: SeedName) => {
    ids = {}
    state = seed(name, { now: clock.now(), timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone, newId })
    replaced = []
  }

  if (saved) ({ state, ids } = saved)
  else sow('default')

  return {
    get state() {
      return state
    },
    change<T>(make: (state: State, occasion: Occasion) => T): T {
      const result = make(state, occasion())
      changed()
      return result
    },
    /** All or nothing: the change is made to a copy, which takes the baby's place when it went well. */
    changeBaby<T>(id: string, make: (baby: Baby, occasion: Occasion) => T, { settles = true } = {}): T {
      const before = state.babies[id]
      if (!before) throw new Error(`There is no baby ${id}.`)
      const baby = structuredClone(before)
      const at = occasion()
      const result = make(baby, at)
      if (settles) settle(baby, at)
      state.babies[id] = baby
      if (state.settings.milestonesLagMs > 0) replaced.push({ baby: before, at: performance.now() })
      changed()
      return result
    },
    /** The baby as it was `milestonesLagMs` ago. */
    laggingBaby(id: string): Baby | undefined {
      const since = performance.now() - state.settings.milestonesLagMs
      replaced = replaced.filter(({ at }) => at > since)
      return replaced.find(({ baby }) => baby.id === id)?.baby ?? state.babies[id]
    },
    replace(next: State) {
      state = next
      changed()
    },
    reset(name: SeedName) {
      sow(name)
      if (timer) clearTimeout(timer)
      timer = null
      if (name === 'default') file?.remove()
      else changed()
    },
    /** Writes what is still waiting to be saved. */
    close() {
      if (timer) save()
    },
  }
}
