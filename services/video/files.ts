/*
 * Sends a video file whole or, when the range header asks for it, in part. The file is read into
 * memory first, since the range is worked out from its length.
 */
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { FastifyReply, FastifyRequest } from 'fastify'

/** Players seek by asking for parts: "bytes=0-99", "bytes=100-" or, for the end, "bytes=-100". */
const readRange = (header: string | undefined, length: number) => {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  // Several ranges or an unknown form count as no range, and the whole file is sent.
  if (first === undefined || last === undefined || first + last === '') return undefined
  const start = first === '' ? Math.max(0, length - Number(last)) : Number(first)
  // Both ends are inclusive. Of 1000 bytes, "bytes=-100" gives 900 to 999 and "bytes=100-5000"
  // gives 100 to 999.
  const end = first === '' || last === '' ? length - 1 : Math.min(Number(last), length - 1)
  return { start, end }
}

export const sendFile = async (request: FastifyRequest, reply: FastifyReply, name: string) => {
  const bytes = /^[\w-]+\.mp4$/.test(name) ? await readFile(join(__dirname, 'files', name)).catch(() => null) : null
  if (!bytes) return reply.code(404).send({ error: 'The requested file could not be found' })

  reply.type('video/mp4').header('accept-ranges', 'bytes').header('cache-control', 'public, max-age=86400')
  const range = readRange(request.headers.range, bytes.length)
  if (!range) return reply.send(bytes)
  // With 1000 bytes, "bytes=1000-" gives start 1000 and end 999, so nothing can be sent.
  if (range.start > range.end) return reply.code(416).header('content-range', `bytes */${bytes.length}`).send()
  return reply
    .code(206)
    .header('content-range', `bytes ${range.start}-${range.end}/${bytes.length}`)
    .send(bytes.subarray(range.start, range.end + 1))
}
