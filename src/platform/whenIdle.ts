/** Not every browser can tell when it is idle. */
const { requestIdleCallback } = globalThis

/** For work that nobody waits for: it begins once nothing else has to be drawn or answered. */
export function whenIdle(work: () => void): void {
  if (requestIdleCallback) requestIdleCallback(work)
  else setTimeout(work, 500)
}
