/*
 * Plays the part of a video host for the videos of the catalogue. A request for a video's details
 * leads to links for its clips and to the base address of its still picture, which further routes
 * here serve. The details, the still and the still with a play button all look the video up in one
 * map by its number, so an unknown number gets the same 404 from each.
 */
import type { FastifyPluginAsync } from 'fastify'
import { catalogue, type Video } from '../catalogue'
import { type Context, originOf } from '../context'
import { sendPicture } from '../pictures'
import { sendFile } from './files'
import { playButton, poster, shapeOf } from './posters'

/** Two odd videos that the catalogue links to: one without files, as while it is being converted, and one deleted. */
const WITHOUT_FILES = '740000900'
const DELETED = '740000999'

/**
 * The number is whatever follows the last slash of the address.
 */
const numberOf = ({ vimeoUrl }: Video) => vimeoUrl.slice(vimeoUrl.lastIndexOf('/') + 1)

/**
 * When two entries share a number, the later one wins, so an embedded video replaces one from the
 * main list.
 */
const videos = new Map(
  [...catalogue.videos, ...catalogue.embedded.filter((one) => one.type === 'Video')].map((one) => [numberOf(one), one]),
)
// Taken out of the map, it is unknown to every route that looks a video up.
videos.delete(DELETED)

const NOT_FOUND = { error: 'The requested video could not be found' }

export const video: FastifyPluginAsync<{ context: Context }> = async (app) => {
  app.get<{ Params: { id: string } }>('/video/videos/:id', async (request, reply) => {
    if (!request.headers.authorization?.startsWith('Bearer ')) {
      return reply.code(401).send({ error: 'You must provide a valid authenticated access token' })
    }
    const { id } = request.params
    const found = videos.get(id)
    if (!found) return reply.code(404).send(NOT_FOUND)
    const shape = shapeOf(found)
    const clip = shape.width > shape.height ? 'landscape' : 'portrait'
    // The size is the clip's shorter side and names the file. A portrait clip of 540 is therefore
    // 960 high (540 * 16 / 9), though its link ends in "portrait-540.mp4".
    return {
      name: found.title.en,
      ...shape,
      files: (id === WITHOUT_FILES ? [] : [540, 360, 720]).map((size) => ({
        height: clip === 'landscape' ? size : (size * 16) / 9,
        link: `${originOf(request)}/video/files/${clip}-${size}.mp4`,
      })),
      pictures: { base_link: `${originOf(request)}/video/video/${id}` },
    }
  })

  app.get<{ Params: { name: string } }>('/video/files/:name', (request, reply) =>
    sendFile(request, reply, request.params.name),
  )

  app.get<{ Params: { name: string }; Querystring: { mw?: string; mh?: string } }>(
    '/video/video/:name',
    async (request, reply) => {
      const id = request.params.name.replace(/\.jpg$/, '')
      const found = videos.get(id)
      if (!found) return reply.code(404).send(NOT_FOUND)
      // A bound that is missing, zero or not a number becomes 1280, which leaves the poster at its
      // full size.
      const { mw, mh } = request.query
      const { svg, asked } = await poster(id, found, { width: Number(mw) || 1280, height: Number(mh) || 1280 })
      return sendPicture(request, reply, svg, asked)
    },
  )

  // The two addresses come unencoded, so the first is read from the address as sent.
  app.get('/video/filter/overlay', async (request, reply) => {
    // The number ends at the first character that is not a letter, digit or underscore, so a
    // following ".jpg" is left out.
    const [, id = ''] = /src0=[^&]*\/video\/video\/(\w+)/.exec(decodeURIComponent(request.url)) ?? []
    const found = videos.get(id)
    if (!found) return reply.code(404).send(NOT_FOUND)
    const { svg, asked } = await poster(id, found, { width: 1280, height: 1280 }, playButton)
    return sendPicture(request, reply, svg, asked)
  })

  app.get('/video/p/images/crawler_play.png', async (request, reply) => {
    const frame = { width: 160, height: 160, fit: 'slice' } as const
    // The view box cuts out a square of 120 around the button's centre at 600, 450. With its
    // radius of 56, a margin of 4 remains on each side.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="540 390 120 120">${playButton}</svg>`
    return sendPicture(request, reply, svg, { frame, format: 'png', quality: 100 })
  })
}
