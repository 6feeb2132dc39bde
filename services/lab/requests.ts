/*
 * Turns an incoming request into the flat record that is kept and that rules are matched against.
 * The path is normalised first, and the service is chosen from that form. The status starts at 0,
 * and body and operation can be taken separately once the body has been read.
 */
import type { FastifyRequest } from 'fastify'
import type { Moment } from '../state/types'

export type RecordedRequest = {
  at: Moment
  service: string
  method: string
  path: string
  query: string
  headers: FastifyRequest['headers']
  body: unknown
  /** 0 for a dropped one */
  status: number
  operation?: string
}

/**
 * The first match wins; a path that fits none belongs to 'pages'.
 */
const SERVICES: [RegExp, string][] = [
  [/^\/(v1|v2|v3|babies)(\/|$)/, 'rest'],
  [/^\/identity(\/|$)/, 'identity'],
  [/^\/content\//, 'content'],
  [/^\/foods-index(\/|$)/, 'foods'],
  [/^\/content-index(\/|$)/, 'search'],
  [/^\/insights(\/|$)/, 'insights'],
  [/^\/video(\/|$)/, 'video'],
  [/^\/suggestions(\/|$)/, 'suggestions'],
  [/^\/(assets|images)(\/|$)/, 'pictures'],
]

const operationOf = ({ headers, body }: FastifyRequest): string | undefined => {
  const target = headers['x-amz-target']
  // Without a dot indexOf gives -1, so the slice starts at 0 and keeps the whole target.
  if (typeof target === 'string') return target.slice(target.indexOf('.') + 1)
  const { operationName } = (body ?? {}) as { operationName?: unknown }
  return typeof operationName === 'string' ? operationName : undefined
}

/** Known once the body has been read. */
export const contentOf = (request: FastifyRequest): Pick<RecordedRequest, 'body' | 'operation'> => ({
  body: request.body,
  operation: operationOf(request),
})

/** The path in the one form that rules and records use. */
export const pathOf = (url: string): string => {
  // '//_lab/state/?a=1' becomes '/_lab/state'; a lone '/' stays.
  const path = url.split('?', 1)[0]?.replace(/\/{2,}/g, '/') ?? ''
  return path.length > 1 ? path.replace(/\/$/, '') : path
}

export const recordOf = (request: FastifyRequest, at: Date): RecordedRequest => {
  // The captured group keeps later question marks: '/a?b?c' gives 'b?c'.
  const [, query = ''] = request.url.split(/\?(.*)/s)
  const path = pathOf(request.url)
  return {
    at: at.toISOString(),
    service: SERVICES.find(([pattern]) => pattern.test(path))?.[1] ?? 'pages',
    method: request.method,
    path,
    query,
    headers: request.headers,
    ...contentOf(request),
    status: 0,
  }
}
