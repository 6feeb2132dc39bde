import cors from '@fastify/cors'
import Fastify, { type FastifyInstance, type FastifyPluginAsync } from 'fastify'
import { contentIndex } from './content-index'
import { contentStore } from './content-store'
import { type Context, createContext } from './context'
import { foodIndex } from './food-index'
import { identity } from './identity'
import { insights } from './insights'
import { lab } from './lab'
import { pages } from './pages'
import { pictures } from './pictures'
import { rest } from './rest'
import { suggestions } from './suggestions'
import { video } from './video'

/** Each plugin declares the full paths of its routes. */
const SERVICES: FastifyPluginAsync<{ context: Context }>[] = [
  rest,
  identity,
  contentStore,
  foodIndex,
  contentIndex,
  insights,
  video,
  pictures,
  suggestions,
  pages,
]

const parseText = (text: string): unknown => {
  try {
    return text === '' ? undefined : JSON.parse(text)
  } catch {
    return text
  }
}

/** All services on one origin. Without a path the state lives in memory alone. */
export const createServer = async (stateFile: string | null): Promise<FastifyInstance> => {
  const app = Fastify({
    bodyLimit: 64 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true, ignoreDuplicateSlashes: true, maxParamLength: 500 },
  })
  const parts = createContext(stateFile)
  app.addHook('onClose', async () => parts.store.close())

  await app.register(cors, {
    origin: true,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    strictPreflight: false,
  })

  // Clients label JSON as plain text or as a form, or not at all. What is no JSON stays text, and whoever
  // needs a record refuses it.
  app.removeAllContentTypeParsers()
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => done(null, parseText(String(text))))

  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    const status = error.statusCode ?? 500
    if (status >= 500) console.error(error)
    return reply.code(status).send({ message: error.message })
  })
  app.setNotFoundHandler(({ method, url }, reply) =>
    reply.code(404).send({ message: `${method} ${url} is no service.` }),
  )

  lab(app, parts)
  for (const service of SERVICES) await app.register(service, { context: parts.context })
  return app
}
