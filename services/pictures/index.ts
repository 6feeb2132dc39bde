/*
 * Serves drawings as image files. The path picks a recipe, compose() makes an SVG of it in the
 * frame that the URL asks for, and sendPicture() renders that and answers with bytes or a 304.
 */
import type { FastifyPluginAsync, FastifyReply, FastifyRequest } from 'fastify'
import type { Context } from '../context'
import { dataFolder } from '../dataFolder'
import { drawingAt } from './cataloguePictures'
import { compose } from './compose'
import { icons } from './icons'
import { createRenderer } from './render'
import { type PictureRequest, readRequest } from './request'

const TYPES = { webp: 'image/webp', png: 'image/png', jpg: 'image/jpeg', avif: 'image/avif' }

/**
 * One renderer for the whole module; without a data folder it gets no folder for pictures.
 */
const render = createRenderer(dataFolder && `${dataFolder}/pictures`)

/** Answers with a drawing in the size and format asked for, or with 304 when the caller has it already. */
export const sendPicture = async (request: FastifyRequest, reply: FastifyReply, svg: string, asked: PictureRequest) => {
  const { bytes, tag } = await render(svg, asked)
  // Set before the comparison, so that a 304 carries both headers too.
  reply.header('cache-control', 'public, max-age=86400').header('etag', `"${tag}"`)
  if (request.headers['if-none-match'] === `"${tag}"`) return reply.code(304).send()
  return reply.type(TYPES[asked.format]).send(bytes)
}

export const pictures: FastifyPluginAsync<{ context: Context }> = async (app) => {
  // The prefix is not part of the path, so both give the same drawing for the same name.
  for (const prefix of ['/assets', '/images']) {
    app.get<{ Params: { '*': string } }>(`${prefix}/*`, async (request, reply) => {
      const path = `/${request.params['*']}`
      if (path.startsWith('/missing/')) return reply.code(404).send({ message: `There is no picture at ${path}.` })
      const asked = readRequest(request.url)
      return sendPicture(request, reply, compose(path, drawingAt(path), await icons(), asked.frame), asked)
    })
  }
}
