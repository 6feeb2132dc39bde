const withUnit = (name: string, value: unknown) =>
  typeof value === 'number' && /^(translate|height)/.test(name) ? `${value}px` : String(value)

export const transformOf = (steps: readonly object[]) =>
  steps
    .flatMap(Object.entries)
    .map(([name, value]) => `${name}(${withUnit(name, value)})`)
    .join(' ')

/** What an element's own style takes for a style of the screens. */
export const toCss = (style: object) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      name === 'transform' ? transformOf(value) : withUnit(name, value),
    ]),
  )
