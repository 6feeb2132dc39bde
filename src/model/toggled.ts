/** The list without the value, or with it at the end. */
export const toggled = <Value>(values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter((entry) => entry !== value) : [...values, value]
