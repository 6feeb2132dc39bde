import type { Fit, Frame } from './compose'
import { DRAWING_SIZE } from './size'

const FORMATS = ['webp', 'png', 'jpg', 'avif'] as const
export type Format = (typeof FORMATS)[number]
export type PictureRequest = { frame: Frame; format: Format; quality: number }

const LARGEST = 4000
const FITS: Record<string, Fit | undefined> = { pad: 'meet', scale: 'none' }

const isFormat = (text: string | undefined): text is Format => FORMATS.some((format) => format === text)

const between = (low: number, high: number, text: string | undefined) => {
  const number = Math.round(Number(text))
  return text && Number.isFinite(number) ? Math.min(high, Math.max(low, number)) : undefined
}

/**
 * Reads `w`, `h`, `q`, `fm` and `fit`. Some addresses get a size added to one that they had already, so "?" parts
 * parameters as "&" does; the last of each holds. A missing width or height follows from the proportions.
 */
export const readRequest = (address: string): PictureRequest => {
  const [path = '', ...parts] = address.split(/[?&]/)
  const query = Object.fromEntries(new URLSearchParams(parts.join('&')))
  const wide = DRAWING_SIZE.width / DRAWING_SIZE.height
  const width = between(1, LARGEST, query.w)
  const height = between(1, LARGEST, query.h)
  const extension = path.split('.').at(-1)?.toLowerCase()
  return {
    frame: {
      width: width ?? Math.round((height ?? DRAWING_SIZE.height) * wide),
      height: height ?? Math.round((width ?? DRAWING_SIZE.width) / wide),
      fit: FITS[query.fit ?? ''] ?? 'slice',
    },
    format: [query.fm, extension].find(isFormat) ?? (extension === 'jpeg' ? 'jpg' : 'png'),
    quality: between(1, 100, query.q) ?? 80,
  }
}
