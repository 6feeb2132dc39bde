/*
 * Serves the food index over HTTP: a search in one collection, a single document, and several
 * searches at once. The hook runs before each route and answers 401 when no key is sent. Both
 * search routes go through the same inner function, which returns a status code along with the
 * answer, and each route decides where that code goes.
 */
import type { FastifyPluginAsync, FastifyRequest } from 'fastify'
import { foodById, type Language } from '../catalogue'
import type { Context } from '../context'
import { BrokenFilter } from '../search/expression'
import { viewOf } from '../view'
import { foodDocument } from './documents'
import { type Parameters, searchFoods } from './search'

/**
 * The collection alone decides the language of the documents; a name not listed leads to a 404.
 */
const COLLECTIONS: Record<string, Language | undefined> = { foods: 'en', foods_es: 'es' }

type Searches = { searches?: (Parameters & { collection?: string })[] } | null

export const foodIndex: FastifyPluginAsync<{ context: Context }> = async (app, { context }) => {
  // This runs before the body is parsed, so a key can come only from a header or the address.
  app.addHook('onRequest', async (request, reply) => {
    const query = request.query as Record<string, string>
    if (!request.headers['x-typesense-api-key'] && !query['x-typesense-api-key']) {
      return reply.code(401).send({ message: 'An API key is needed.' })
    }
  })

  /** One answer with its status; in a search of several, each has its own. */
  const search = (request: FastifyRequest, collection: string, parameters: Parameters) => {
    const language = COLLECTIONS[collection]
    if (!language) return { code: 404, message: `There is no collection "${collection}".` }
    try {
      return { code: 200, ...searchFoods(parameters, viewOf(request, context, language)) }
    } catch (error) {
      // An unreadable filter, sort order or page is the caller's mistake; other errors go on to
      // Fastify.
      if (error instanceof BrokenFilter) return { code: 400, message: error.message }
      throw error
    }
  }

  app.get<{ Params: { collection: string }; Querystring: Parameters }>(
    '/foods-index/collections/:collection/documents/search',
    async (request, reply) => {
      // The code becomes the HTTP status and stays out of the body.
      const { code, ...answer } = search(request, request.params.collection, request.query)
      return reply.code(code).send(answer)
    },
  )

  app.get<{ Params: { collection: string; id: string } }>(
    '/foods-index/collections/:collection/documents/:id',
    async (request, reply) => {
      const { collection, id } = request.params
      const language = COLLECTIONS[collection]
      const food = foodById.get(id)
      if (!language || !food)
        return reply.code(404).send({ message: `There is no document "${id}" in "${collection}".` })
      return foodDocument(food, viewOf(request, context, language))
    },
  )

  app.post<{ Body: Searches; Querystring: Parameters & { collection?: string } }>(
    '/foods-index/multi_search',
    async (request, reply) => {
      const searches = request.body?.searches
      if (!Array.isArray(searches)) return reply.code(400).send({ message: 'The body holds no searches.' })
      // Parameters in the address are common to all searches.
      return {
        results: searches.map((one) => {
          // A search's own parameters come last and override the common ones. Without a
          // collection, the empty name gives that search a 404.
          const { collection = '', ...parameters } = { ...request.query, ...one }
          const { code, ...answer } = search(request, collection, parameters)
          // The response as a whole is 200, so a failed search carries its code in its own result,
          // and the others still get their answers.
          return code === 200 ? answer : { ...answer, code }
        }),
      }
    },
  )
}
