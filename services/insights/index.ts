/*
 * Accepts analytics events over HTTP and answers as the real service would to a client, without
 * storing anything itself. A request needs both Algolia headers, then a list in which each event
 * is complete.
 */
import type { FastifyPluginAsync } from 'fastify'
import type { Context } from '../context'

const TYPES = ['view', 'click', 'conversion']

type Event = { eventType?: unknown; eventName?: unknown; userToken?: unknown; index?: unknown }

/**
 * The optional chain lets a null entry fail on its type, so the second line reads fields of real
 * events only.
 */
const isEvent = (event: Event) =>
  TYPES.some((type) => type === event?.eventType) &&
  [event.eventName, event.userToken, event.index].every((text) => typeof text === 'string' && text !== '')

/** Events are only looked at; the request record is what keeps them. */
export const insights: FastifyPluginAsync<{ context: Context }> = async (app) => {
  app.post<{ Body: { events?: Event[] } | null }>('/insights/1/events', async ({ body, headers }, reply) => {
    if (!headers['x-algolia-application-id'] || !headers['x-algolia-api-key']) {
      return reply.code(401).send({ status: 401, message: 'Invalid Application-ID or API key' })
    }
    // An empty list passes, because every holds for no entries.
    if (!Array.isArray(body?.events) || !body.events.every(isEvent)) {
      return reply.code(400).send({ status: 400, message: 'The body must hold a list of complete events' })
    }
    return { status: 200, message: 'OK' }
  })
}
