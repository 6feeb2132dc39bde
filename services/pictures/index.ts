import type { FastifyPluginAsync, FastifyReply, FastifyRequest } from 'fastify'
import type { PictureRecipe } from '../catalogue'
import type { Context } from '../context'
import { dataFolder } from '../data-folder'
import { drawingAt } from './catalogue-pictures'
import { compose } from './compose'
import { icons } from './icons'
import { createRenderer } from './render'
import { readRequest } from './request'

const TYPES = { webp: 'image/webp', png: 'image/png', jpg: 'image/jpeg', avif: 'image/avif' }

const render = createRenderer(dataFolder && `${dataFolder}/pictures`)

export const sendPicture = async (
  request: FastifyRequest,
  reply: FastifyReply,
  name: string,
  drawing: PictureRecipe,
) => {
  const asked = readRequest(request.url)
  const { bytes, tag } = await render(compose(name, drawing, await icons(), asked.frame), asked)
  reply.header('cache-control', 'public, max-age=86400').header('etag', `"${tag}"`)
  if (request.headers['if-none-match'] === `"${tag}"`) return reply.code(304).send()
  return reply.type(TYPES[asked.format]).send(bytes)
}

export const pictures: FastifyPluginAsync<{ context: Context }> = async (app) => {
  for (const prefix of ['/assets', '/images']) {
    app.get<{ Params: { '*': string } }>(`${prefix}/*`, async (request, reply) => {
      const path = `/${request.params['*']}`
      if (path.startsWith('/missing/')) return reply.code(404).send({ message: `There is no picture at ${path}.` })
      return sendPicture(request, reply, path, drawingAt(path))
    })
  }
}
