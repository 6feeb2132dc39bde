import type { FastifyRequest } from 'fastify'
import type { Language } from './catalogue'
import type { Baby, Occasion, State } from './state/types'
import { createClock } from './store/clock'
import { createStore } from './store/store'

/** What every service gets when it is registered. Catalogue content is imported from `./catalogue`. */
export type Context = {
  /** The server's clock, which the control interface can fix; never read `Date.now()` for what an answer shows. */
  now(): Date
  /** The zone in which the server itself names days. */
  readonly timeZone: string
  readonly state: State
  /** Everything that writes to the state goes through one of these two, so that it is saved. */
  change<T>(make: (state: State, occasion: Occasion) => T): T
  changeBaby<T>(id: string, make: (baby: Baby, occasion: Occasion) => T, options?: { settles?: boolean }): T
  /** The baby as it was `milestonesLagMs` ago. */
  laggingBaby(id: string): Baby | undefined
}

/** The context together with what only the control interface and the start need. */
export const createContext = (stateFile: string | null) => {
  const clock = createClock()
  const store = createStore(clock, stateFile)
  const context: Context = {
    now: clock.now,
    get timeZone() {
      return store.state.settings.timeZone
    },
    get state() {
      return store.state
    },
    change: store.change,
    changeBaby: store.changeBaby,
    laggingBaby: store.laggingBaby,
  }
  return { context, clock, store }
}

export const languageOf = (request: FastifyRequest): Language => {
  const { locale } = request.query as { locale?: string | string[] }
  const first = request.headers['accept-language']?.split(',')[0]?.trim().toLowerCase() ?? ''
  return [locale].flat().includes('es') || first.startsWith('es') ? 'es' : 'en'
}

/** "host:port" as the caller knows it, for addresses in answers. */
export const hostOf = (request: FastifyRequest): string => request.headers.host ?? 'localhost'

/** Absolute addresses in answers begin with this, so that a phone on the same network can follow them. */
export const originOf = (request: FastifyRequest): string => `http://${hostOf(request)}`
