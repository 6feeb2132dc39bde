/** @jest-environment node */
import fastify from 'fastify'
import sharp from 'sharp'
import type { Context } from '../context'
import { pictures } from '.'
import { allDrawings } from './cataloguePictures'
import { icons } from './icons'

// Jest lifts this above the imports, so the picture modules already meet the mock when they load.
// A renderer without a folder neither reads nor writes files.
jest.mock('../dataFolder', () => ({ dataFolder: null }))

const app = fastify()
app.register(pictures, { context: {} as Context })
afterAll(() => app.close())

// One given side sets the other by 4 to 3: a width of 800 gives 600, a height of 300 gives 400.
// Sizes stop at 4000, and in a doubled address the last values win. Sharp reports AVIF as "heif".
test.each([
  ['/images/foods/banana.png?w=180&h=180&q=100&fm=webp', 'webp', 180, 180],
  ['/assets/foods/banana.png?w=480&h=320&fm=jpg', 'jpeg', 480, 320],
  ['/images/foods/banana.png?w=800', 'png', 800, 600],
  ['/images/foods/banana.png?h=300&fit=pad&fm=avif', 'heif', 400, 300],
  ['/images/foods/banana.png', 'png', 1200, 900],
  // A size added to an address that had one
  ['/images/foods/banana.png?w=480&h=320&fm=webp?w=90&h=60&q=100&fm=webp', 'webp', 90, 60],
  ['/images/foods/banana.png?w=99999&h=1', 'png', 4000, 1],
])('%s is a %s picture of %i by %i', async (url, format, width, height) => {
  const { statusCode, rawPayload } = await app.inject(url)
  expect(statusCode).toBe(200)
  expect(await sharp(rawPayload).metadata()).toMatchObject({ format, width, height })
})

// The second request uses the other prefix, so the tag has to follow the picture and not its
// address.
test('a picture is sent once to a caller that keeps it; a missing one is 404', async () => {
  const { headers } = await app.inject('/images/foods/apple.png?w=50')
  const again = await app.inject({
    url: '/assets/foods/apple.png?w=50',
    headers: { 'if-none-match': String(headers.etag) },
  })
  expect([again.statusCode, again.rawPayload.length]).toEqual([304, 0])
  expect((await app.inject('/images/missing/apple.png')).statusCode).toBe(404)
})

test('every icon that the catalogue names can be drawn', async () => {
  const icon = await icons()
  const names = new Set([...allDrawings().values()].flatMap((drawing) => drawing.icons))
  // Without this an empty catalogue would pass. The next check lists the names that fail.
  expect(names.size).toBeGreaterThan(0)
  expect([...names].filter((name) => !icon(name))).toEqual([])
})
