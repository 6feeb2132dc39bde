/**
 * Services leave out fields, or send null, where others have a value. What an answer needs is told here once, by its
 * endpoint, so that no screen meets a gap it doesn't expect. What tells of allergies is never filled in: where nobody
 * knows, an empty list would say that there is nothing.
 */
export type Read<Value> = (given: unknown) => Value

const UNUSABLE = new Error('The answer lacks what it is about')

export const text: Read<string> = (given) => (given ?? '') as string
export const count: Read<number> = (given) => (given ?? 0) as number
export const asGiven = <Value>(given: unknown) => (given ?? undefined) as Value | undefined

/** What an entry can't be opened or named without: one that lacks it is left out of its list. */
export const identity: Read<string> = (given) => {
  if (!given) throw UNUSABLE
  return given as string
}

/** Nothing in the place of what lacks its identity. */
export const orNothing =
  <Value>(read: Read<Value>): Read<Value | undefined> =>
  (given) => {
    try {
      return read(given)
    } catch (error) {
      if (error === UNUSABLE) return undefined
      throw error
    }
  }

export const optional =
  <Value>(read: Read<Value>): Read<Value | undefined> =>
  (given) =>
    given === null || given === undefined ? undefined : orNothing(read)(given)

export const list =
  <Entry>(read: Read<Entry>): Read<Entry[]> =>
  (given) =>
    Array.isArray(given) ? given.map(optional(read)).filter((entry) => entry !== undefined) : []

/** For an answer that is a list: one without it doesn't say that there is nothing. */
export const wholeAnswer =
  <Entry>(read: Read<Entry>): Read<Entry[]> =>
  (answer) => {
    if (!Array.isArray(answer)) throw new Error('The answer has no list')
    return list(read)(answer)
  }

/** For lists that tell of allergies: where one or an entry is missing, nobody knows what it would hold. */
export const wholeList = <Entry>(read: Read<Entry>): Read<Entry[] | undefined> => {
  const readList = list(read)
  return (given) => {
    const known = readList(given)
    return Array.isArray(given) && known.length === given.length ? known : undefined
  }
}

/** Whatever isn't named stays, but null is nothing. */
export const fields =
  <Reads extends Record<string, Read<unknown>>>(reads: Reads) =>
  (given: unknown) => {
    const all = { ...(given as object) } as Record<string, unknown>
    for (const [name, read] of Object.entries(reads)) all[name] = read(all[name])
    const record = Object.fromEntries(Object.entries(all).filter(([, value]) => value !== null && value !== undefined))
    return record as { [Name in keyof Reads]: ReturnType<Reads[Name]> }
  }

export const byName =
  <Value>(read: Read<Value>): Read<Record<string, Value>> =>
  (given) =>
    Object.fromEntries(Object.entries(given ?? {}).map(([name, value]) => [name, read(value)]))

export const sys = fields({ id: identity })
