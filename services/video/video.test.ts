/** @jest-environment node */
import fastify from 'fastify'
import type { Context } from '../context'
import { video } from '.'

// Jest lifts this above the imports, so the modules they load already find null as the folder.
jest.mock('../dataFolder', () => ({ dataFolder: null }))

const app = fastify()
// The video routes do not read the context, so an empty one will do.
app.register(video, { context: {} as Context })
afterAll(() => app.close())

const about = (id: string) => app.inject({ url: `/video/videos/${id}`, headers: { authorization: 'Bearer local' } })

test('a known video leads to files and a picture that can be fetched', async () => {
  const { files, pictures } = (await about('1143298512')).json()
  // This video is landscape, so the heights equal the sizes, in the order in which the route lists
  // them.
  expect(files.map(({ height }: { height: number }) => height)).toEqual([540, 360, 720])
  // The inner addresses are put in unencoded, which is the form the overlay route reads.
  const overlay = `/video/filter/overlay?src0=${pictures.base_link}&src1=http://localhost/video/p/images/crawler_play.png`
  for (const [url, type] of [
    [files[1].link, 'video/mp4'],
    [pictures.base_link, 'image/jpeg'],
    [overlay, 'image/jpeg'],
  ]) {
    const { statusCode, headers } = await app.inject(url)
    // Compared as a pair, so that a failure shows the status and the type together.
    expect([statusCode, headers['content-type']]).toEqual([200, type])
  }
  expect((await about('740000900')).json().files).toEqual([])
  expect((await about('740000999')).statusCode).toBe(404)
})

test('players can ask for parts of a file', async () => {
  const url = '/video/files/landscape-360.mp4'
  // The raw bytes, because a video turned into a string would not compare reliably.
  const whole = (await app.inject(url)).rawPayload
  const part = async (range: string) => {
    const { statusCode, rawPayload } = await app.inject({ url, headers: { range: `bytes=${range}` } })
    return [statusCode, rawPayload]
  }
  // The last byte of a range is included, the end of subarray is not: hence 19 and 20.
  expect(await part('10-19')).toEqual([206, whole.subarray(10, 20)])
  expect(await part('100-')).toEqual([206, whole.subarray(100)])
  expect(await part('-5')).toEqual([206, whole.subarray(-5)])
  // Counting starts at 0, so this asks for the first byte after the end.
  expect((await part(`${whole.length}-`))[0]).toBe(416)
})
