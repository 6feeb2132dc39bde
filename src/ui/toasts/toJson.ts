import { isSecretName } from '@/core/reports'

/** JSON text of any value at all, for reports: errors with their message, a thing that holds itself only once, no secrets. */
export function toJson(value: unknown): string {
  const written = new WeakSet<object>()
  const write = (name: string, entry: unknown) => {
    if (isSecretName(name)) return '[removed]'
    if (typeof entry === 'bigint') return String(entry)
    if (typeof entry !== 'object' || entry === null) return entry
    if (written.has(entry)) return '[written above]'
    written.add(entry)
    return entry instanceof Error ? { ...entry, name: entry.name, message: entry.message } : entry
  }
  try {
    return JSON.stringify(value, write) ?? JSON.stringify(String(value))
  } catch {
    // Some values refuse to be read.
    return JSON.stringify(Object.prototype.toString.call(value))
  }
}
