import type { FastifyRequest } from 'fastify'
import type { Language } from './catalogue'

/** "yyyy-MM-dd" */
export type Day = string
/** ISO 8601 in UTC */
export type Moment = string

/** What every service gets when it is registered. Catalogue content is imported from `./catalogue`. */
export type Context = {
  /** The server's clock, which the control interface can fix; never read `Date.now()` for what an answer shows. */
  now(): Date
  /** The zone in which the server itself names days. */
  readonly timeZone: string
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
