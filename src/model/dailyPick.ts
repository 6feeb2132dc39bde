import { Sha256 } from '@aws-crypto/sha256-js'

/** The first eight hexadecimal digits of the digest of today's date, which is the same everywhere in the world. */
function todaysNumber(): number {
  const hash = new Sha256()
  hash.update(new Date().toISOString().slice(0, 10))
  return new DataView(hash.digestSync().buffer).getUint32(0)
}

/** The day's place in a list, the same for every parent; with a count, that place and the ones that follow it. */
export function getRandomIndex(length: number): number
export function getRandomIndex(length: number, count: number): number | number[]
export function getRandomIndex(length: number, count = 1): number | number[] {
  const first = todaysNumber()
  return count === 1 ? first % length : Array.from({ length: count }, (_, index) => (first + index) % length)
}
