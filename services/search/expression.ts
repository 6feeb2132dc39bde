/** A filter that cannot be read; the message tells the caller why. */
export class BrokenFilter extends Error {}

export type Test<T> = (document: T) => boolean
export type Token<T> = '(' | ')' | 'and' | 'or' | 'not' | Test<T>

/** Combines conditions: "not" binds most tightly, then "and", then "or". */
export const parseExpression = <T>(tokens: readonly Token<T>[]): Test<T> => {
  const rest = [...tokens]
  const take = (token: Token<T>) => rest[0] === token && rest.shift() !== undefined

  const condition = (): Test<T> => {
    if (take('not')) {
      const inner = condition()
      return (document) => !inner(document)
    }
    if (take('(')) {
      const inner = either()
      if (!take(')')) throw new BrokenFilter('A closing parenthesis is missing in the filter.')
      return inner
    }
    const next = rest.shift()
    if (typeof next === 'function') return next
    throw new BrokenFilter(next ? `The filter has "${next}" where a condition belongs.` : 'The filter ends too early.')
  }
  const every = (): Test<T> => {
    const tests = [condition()]
    while (take('and')) tests.push(condition())
    return (document) => tests.every((test) => test(document))
  }
  const either = (): Test<T> => {
    const tests = [every()]
    while (take('or')) tests.push(every())
    return (document) => tests.some((test) => test(document))
  }

  const whole = either()
  if (rest.length > 0) throw new BrokenFilter('The filter goes on where an operator belongs.')
  return whole
}

/** Whole values are compared, without case; a list holds the value when one member is it. */
export const holds = (field: unknown, value: string): boolean =>
  Array.isArray(field)
    ? field.some((member) => holds(member, value))
    : field !== undefined && String(field).toLowerCase() === value.toLowerCase()
