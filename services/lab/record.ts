/** A day of development must not fill the memory; no test comes near this. */
const MOST_KEPT = 10_000

/** What happened, oldest first. */
export const createRecord = <T>() => {
  let kept: T[] = []
  return {
    all: () => kept,
    clear() {
      kept = []
    },
    add(entry: T): T {
      kept.push(entry)
      if (kept.length > MOST_KEPT) kept = kept.slice(MOST_KEPT / 10)
      return entry
    },
  }
}
