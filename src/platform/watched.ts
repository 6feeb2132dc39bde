export type Watched<Value> = ReturnType<typeof watched<Value>>

/** A value outside the components. `useSyncExternalStore(value.subscribe, value.get)` draws again when it is set. */
export function watched<Value>(initial: Value) {
  let current = initial
  const listeners = new Set<() => void>()
  return {
    get: () => current,
    set(next: Value): void {
      current = next
      for (const listener of listeners) listener()
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
