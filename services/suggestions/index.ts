/*
 * Takes a form with a suggestion as raw text and checks that its fields are present. A complete
 * form is answered with an empty object.
 */
import type { FastifyPluginAsync } from 'fastify'
import type { Context } from '../context'

const FIELDS = ['searchTerm', 'suggestion', 'userEmail', 'sourceScreen', 'timestamp']

export const suggestions: FastifyPluginAsync<{ context: Context }> = async (app) => {
  // The only form among the services: the record keeps its text as it came.
  app.removeAllContentTypeParsers()
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => done(null, text))

  app.post<{ Body?: string }>('/suggestions', async ({ body }, reply) => {
    const form = new URLSearchParams(body)
    // Only the names count: "suggestion=" passes, while a request without a body lacks all five
    // and gets a 400.
    const missing = FIELDS.filter((field) => !form.has(field))
    if (missing.length > 0) return reply.code(400).send({ message: `The form lacks ${missing.join(', ')}.` })
    return {}
  })
}
