const SECRET = /authorization|password|secret|token/i

/** A failed request's record holds its headers, and with them the parent's token: that must never leave the device. */
export function withoutSecrets(value: unknown, depth = 5): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Error) return value
  if (depth === 0) return '…'
  if (Array.isArray(value)) return value.map((part) => withoutSecrets(part, depth - 1))
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [
      name,
      SECRET.test(name) ? '[removed]' : withoutSecrets(part, depth - 1),
    ]),
  )
}
