/** JSON text of any value at all: errors with their message, and a thing that holds itself only once. */
export function toJson(value: unknown): string {
  const written = new WeakSet<object>()
  const write = (_key: string, entry: unknown) => {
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
