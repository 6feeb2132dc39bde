import { createHash } from 'node:crypto'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import type { Format, PictureRequest } from './request'

/** Converted pictures kept in memory; the folder keeps all of them. */
const MOST_IN_MEMORY = 400

const convert = (svg: string, format: Format, quality: number): Promise<Buffer> => {
  const picture = sharp(Buffer.from(svg))
  switch (format) {
    case 'webp':
      // Full quality is asked for everywhere; beyond this a flat drawing only grows.
      return picture.webp({ quality: Math.min(quality, 90), effort: 2 }).toBuffer()
    case 'jpg':
      return picture.jpeg({ quality }).toBuffer()
    case 'avif':
      return picture.avif({ quality, effort: 2 }).toBuffer()
    case 'png':
      return picture.png().toBuffer()
  }
}

export type Rendered = { bytes: Buffer; tag: string }

/**
 * Renders each picture once and keeps it in the folder, if there is one. The drawing itself names the file, so that a
 * changed one is rendered anew.
 */
export const createRenderer = (folder: string | null) => {
  const kept = new Map<string, Promise<Buffer>>()

  const load = async (file: string, svg: string, { format, quality }: PictureRequest) => {
    if (!folder) return convert(svg, format, quality)
    const path = join(folder, file)
    const stored = await readFile(path).catch(() => null)
    if (stored) return stored
    const bytes = await convert(svg, format, quality)
    await mkdir(folder, { recursive: true })
    await writeFile(`${path}.${process.pid}`, bytes)
    await rename(`${path}.${process.pid}`, path)
    return bytes
  }

  return async (svg: string, request: PictureRequest): Promise<Rendered> => {
    const tag = createHash('sha1').update(`${request.quality}${svg}`).digest('hex')
    const file = `${tag}.${request.format}`
    const bytes = kept.get(file) ?? load(file, svg, request)
    kept.delete(file)
    kept.set(file, bytes)
    const [oldest] = kept.keys()
    if (kept.size > MOST_IN_MEMORY && oldest) kept.delete(oldest)
    // A failure is not kept: the next request tries again.
    bytes.catch(() => kept.delete(file))
    return { bytes: await bytes, tag }
  }
}
