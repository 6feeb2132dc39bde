/*
 * Serves three POST routes: one query, a batch of queries, and records by id. After the key check,
 * findIndex turns an index name into an index and a language, the language shapes the view, and
 * the index builds its records from that view. Unreadable filters or JSON become a 400 in the
 * error handler, and an unknown index name a 404.
 */
import type { FastifyPluginAsync, FastifyRequest } from 'fastify'
import type { Context } from '../context'
import { BrokenFilter } from '../search/expression'
import { viewOf } from '../view'
import { findIndex, type Parameters, searchIndex } from './search'

type Named = { indexName?: string }
type Query = Parameters & { params?: string }
type Requests<T> = { requests?: T[] } | null

/** Parameters may come as fields or, all together, as one URL-encoded text. */
const readParameters = ({ params, ...fields }: Query): Parameters => {
  // Without params this is an empty object; otherwise every value is text.
  const encoded = Object.fromEntries(new URLSearchParams(params))
  const { facetFilters } = encoded
  // Only text that starts with a bracket is parsed as JSON; a single 'field:value' stays as it is.
  // Fields are spread last, so they win over the encoded text.
  return { ...encoded, ...(facetFilters?.startsWith('[') && { facetFilters: JSON.parse(facetFilters) }), ...fields }
}

export const contentIndex: FastifyPluginAsync<{ context: Context }> = async (app, { context }) => {
  // Counts for as long as the plugin instance lives, across all requests and indexes.
  let queries = 0

  // The plugin is registered without being unwrapped, so this hook and the error handler apply to
  // its own routes only.
  app.addHook('onRequest', async (request, reply) => {
    const query = request.query as Record<string, string>
    // The key may come as a header or in the query string. Sending the reply here keeps the route
    // from running.
    if (!request.headers['x-algolia-api-key'] && !query['x-algolia-api-key']) {
      return reply.code(403).send({ message: 'An API key is needed.', status: 403 })
    }
  })

  app.setErrorHandler((error, _request, reply) => {
    // JSON.parse in readParameters throws SyntaxError. Other errors are thrown on, past this
    // plugin.
    if (!(error instanceof BrokenFilter) && !(error instanceof SyntaxError)) throw error
    return reply.code(400).send({ message: error.message, status: 400 })
  })

  const unknown = (name: string) => ({ message: `Index ${name} does not exist`, status: 404 })

  const search = (request: FastifyRequest, name: string, query: Query) => {
    const found = findIndex(name)
    if (!found) return undefined
    const parameters = readParameters(query)
    const hits = searchIndex(found.index, parameters, viewOf(request, context, found.language))
    // All hits go out as a single page, so the counts all follow from hits.length. The counter
    // moves only for queries that ask for click analytics, given as true or 'true'.
    return {
      hits,
      nbHits: hits.length,
      page: 0,
      nbPages: 1,
      hitsPerPage: hits.length,
      query: parameters.query ?? '',
      index: name,
      ...(String(parameters.clickAnalytics) === 'true' && { queryID: `query-${++queries}` }),
    }
  }

  app.post<{ Params: { index: string }; Body: Query | null }>(
    '/content-index/1/indexes/:index/query',
    async (request, reply) => {
      const { index } = request.params
      return search(request, index, request.body ?? {}) ?? reply.code(404).send(unknown(index))
    },
  )

  app.post<{ Body: Requests<Named & Query> }>('/content-index/1/indexes/:any/queries', async (request, reply) => {
    const results = []
    for (const { indexName = '', ...query } of request.body?.requests ?? []) {
      const result = search(request, indexName, query)
      // One unknown name ends the whole batch, and results gathered before it are dropped.
      if (!result) return reply.code(404).send(unknown(indexName))
      results.push(result)
    }
    return { results }
  })

  app.post<{ Body: Requests<Named & { objectID?: string }> }>(
    '/content-index/1/indexes/:any/objects',
    async (request, reply) => {
      const results = []
      for (const { indexName = '', objectID } of request.body?.requests ?? []) {
        const found = findIndex(indexName)
        if (!found) return reply.code(404).send(unknown(indexName))
        // The view is made for each entry because its language depends on the index named there.
        const records = found.index.records(viewOf(request, context, found.language))
        results.push(records.find((record) => record.objectID === objectID) ?? null)
      }
      return { results }
    },
  )
}
