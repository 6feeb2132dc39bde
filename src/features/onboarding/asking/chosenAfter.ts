/** The choice after a tap. The answer that excludes all others, such as "none", never stands beside one. */
export function chosenAfter<Value extends string>(
  current: readonly Value[],
  proposed: readonly Value[],
  exclusive?: Value,
): readonly Value[] {
  if (exclusive === undefined || !proposed.includes(exclusive)) return proposed
  return current.includes(exclusive) && proposed.length > 1
    ? proposed.filter((value) => value !== exclusive)
    : [exclusive]
}
