import type { FastifyRequest } from 'fastify'
import type { Language, Picture } from './catalogue'
import { type Context, hostOf, languageOf } from './context'

/** What an answer made from the catalogue depends on besides the entry itself. */
export type View = {
  language: Language
  /** "host:port" as the caller knows it */
  host: string
  now: Date
}

export const viewOf = (request: FastifyRequest, context: Context, language = languageOf(request)): View => ({
  language,
  host: hostOf(request),
  now: context.now(),
})

const DAY = 24 * 60 * 60 * 1000

/** Whole days, so that the same entry has the same date in every answer of a day. */
export const daysBefore = (now: Date, days: number): Date => new Date((Math.floor(now.getTime() / DAY) - days) * DAY)

export const pictureUrl = (picture: Pick<Picture, 'path'>, view: View) => `http://${view.host}/images${picture.path}`

/** The form in which search documents and meal plans carry pictures; the app completes the address itself. */
export type EntryPicture = { fields: { image: { fields: { file: { url: string } } } } }

export const protocolRelativeUrl = (picture: Pick<Picture, 'path'>, view: View) =>
  `//${view.host}/assets${picture.path}`

export const entryPicture = (picture: Pick<Picture, 'path'>, view: View): EntryPicture => ({
  fields: { image: { fields: { file: { url: protocolRelativeUrl(picture, view) } } } },
})
