import { existsSync } from 'node:fs'
import { join } from 'node:path'
import cors from '@fastify/cors'
import Fastify, { type FastifyInstance, type FastifyPluginAsync } from 'fastify'
import type { Context } from './context'

export type Service = FastifyPluginAsync<{ context: Context }>

/** Folder and exported plugin. Each plugin declares the full paths of its routes. */
const SERVICES = {
  'content-store': 'contentStore',
  'food-index': 'foodIndex',
  'content-index': 'contentIndex',
  insights: 'insights',
  video: 'video',
  pictures: 'pictures',
  suggestions: 'suggestions',
  pages: 'pages',
}

export const createServer = async (context: Context): Promise<FastifyInstance> => {
  const app = Fastify({
    bodyLimit: 64 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true, ignoreDuplicateSlashes: true, maxParamLength: 500 },
  })
  await app.register(cors, {
    origin: true,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    strictPreflight: false,
  })

  // Clients label JSON as plain text or as a form, or not at all.
  app.removeAllContentTypeParsers()
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => {
    try {
      done(null, text === '' ? undefined : JSON.parse(String(text)))
    } catch {
      done(Object.assign(new Error('The body is not JSON.'), { statusCode: 400 }))
    }
  })

  for (const [folder, name] of Object.entries(SERVICES)) {
    if (!existsSync(join(__dirname, folder, 'index.ts'))) continue
    const found = (await import(`./${folder}/index.ts`)) as Record<string, Service | undefined>
    if (found[name]) await app.register(found[name], { context })
  }
  return app
}
