/*
 * Serves GraphQL queries on catalogue content over one POST route. A request passes the header
 * check, then the body check, and then runs against the shared schema. The root value is built
 * anew per request, because its view comes from that request.
 */
import type { FastifyPluginAsync } from 'fastify'
import { graphql } from 'graphql'
import type { Context } from '../context'
import { viewOf } from '../view'
import { entry } from './entries'
import { queries } from './queries'
import { schema } from './schema'

type Body = { query?: unknown; variables?: Record<string, unknown> | null; operationName?: string | null } | null

export const contentStore: FastifyPluginAsync<{ context: Context }> = async (app, { context }) => {
  app.post<{ Body: Body }>('/content/v1/spaces/:space/environments/:environment', async (request, reply) => {
    if (!request.headers.authorization?.startsWith('Bearer ')) {
      return reply.code(401).send({ message: 'An access token is needed.' })
    }
    // A null or absent body becomes an empty object, so it ends in the 400 below and not in a
    // thrown error.
    const { query, variables, operationName } = request.body ?? {}
    if (typeof query !== 'string') return reply.code(400).send({ message: 'The body holds no query.' })

    const result = await graphql({
      schema,
      source: query,
      // The language is chosen by each document's locale, never by the request.
      rootValue: queries(viewOf(request, context, 'en')),
      contextValue: { entry },
      variableValues: variables,
      operationName,
    })
    // GraphQL leaves `data` out when it could not start the query, as after a syntax or validation
    // error, hence 400. An error inside a resolver still yields `data`, perhaps null, and is sent
    // with 200 beside `errors`.
    return reply.code('data' in result ? 200 : 400).send(result)
  })
}
