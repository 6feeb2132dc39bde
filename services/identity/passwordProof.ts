import { createHash, createHmac, getDiffieHellman, hkdfSync, randomBytes, timingSafeEqual } from 'node:crypto'

/** What follows the region in the pool's id; the client mixes it into every proof. */
const POOL_NAME = 'LocalPool'

const N = BigInt(`0x${getDiffieHellman('modp15').getPrime('hex')}`)
const G = 2n

/** Whole bytes, with a leading zero byte where the first bit would read as a sign. */
const bytes = (value: bigint): Buffer => {
  const hex = value.toString(16)
  const even = hex.length % 2 ? `0${hex}` : hex
  return Buffer.from(/^[89a-f]/.test(even) ? `00${even}` : even, 'hex')
}
const hash = (...parts: (Buffer | string)[]): Buffer => {
  const sha = createHash('sha256')
  for (const part of parts) sha.update(part)
  return sha.digest()
}
const number = (buffer: Buffer) => BigInt(`0x${buffer.toString('hex')}`)

const power = (base: bigint, exponent: bigint): bigint => {
  let result = 1n
  let factor = base % N
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * factor) % N
    factor = (factor * factor) % N
  }
  return result
}

const K = number(hash(bytes(N), bytes(G)))

type ProofChallenge = { salt: string; publicValue: string; secretBlock: string }

/** Begins a proof of the password that never sends it. Null when the client's value would give the key away. */
export const challengePassword = (userId: string, password: string, clientValue: string) => {
  if (!/^[\da-f]+$/i.test(clientValue)) return null
  const A = BigInt(`0x${clientValue}`)
  if (A % N === 0n) return null

  const salt = number(randomBytes(16))
  const x = number(hash(bytes(salt), hash(`${POOL_NAME}${userId}:${password}`)))
  const verifier = power(G, x)
  const b = number(randomBytes(32))
  const B = (K * verifier + power(G, b)) % N
  const u = number(hash(bytes(A), bytes(B)))
  const secret = power(A * power(verifier, u), b)
  const key = Buffer.from(hkdfSync('sha256', bytes(secret), bytes(u), 'Caldera Derived Key', 16))
  const secretBlock = randomBytes(64)

  const challenge: ProofChallenge = {
    salt: salt.toString(16),
    publicValue: B.toString(16),
    secretBlock: secretBlock.toString('base64'),
  }
  const isProvenBy = (signature: string, timestamp: string) => {
    const expected = createHmac('sha256', key)
      .update(POOL_NAME)
      .update(userId)
      .update(secretBlock)
      .update(timestamp)
      .digest()
    const given = Buffer.from(signature, 'base64')
    return given.length === expected.length && timingSafeEqual(given, expected)
  }
  return { challenge, isProvenBy }
}
