/**
 * Whether a field of this name may hold what a parent signs in with. A failed request's record has its headers in it, and
 * with them the session's token: no report may carry that.
 */
export const isSecretName = (name: string): boolean => /authorization|password|secret|token/i.test(name)

/** What the service has answered may tell of a child. */
const isAnswer = (name: string): boolean => /^(body|data|payload|response)$/i.test(name)

/** A caught value as it may leave the device. */
export function withoutSecrets(value: unknown, depth = 5): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Error) return value
  if (depth === 0) return '…'
  if (Array.isArray(value)) return value.map((part) => withoutSecrets(part, depth - 1))
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [
      name,
      isSecretName(name) || isAnswer(name) ? '[removed]' : withoutSecrets(part, depth - 1),
    ]),
  )
}
