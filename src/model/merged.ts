/** A list as it is by now, with what one parent has added to the one that they saw and taken from it. */
export const merged = <Value>(now: readonly Value[], seen: readonly Value[], wanted: readonly Value[]): Value[] => [
  ...now.filter((value) => wanted.includes(value) || !seen.includes(value)),
  ...wanted.filter((value) => !seen.includes(value) && !now.includes(value)),
]
