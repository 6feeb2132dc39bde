/**
 * What a screen reads of the services. Loading, failed and empty are three things: a missing answer is never a value
 * such as "no allergies", and the type lets nobody take it for one. What failed is asked for again by itself; `retry` is
 * for a parent who doesn't want to wait.
 */
export type Known<Data> =
  { state: 'known'; data: Data } | { state: 'loading' } | { state: 'failed'; retry: () => PromiseLike<unknown> }

type Asked<Data> = { currentData?: Data; error?: unknown; refetch: () => PromiseLike<unknown> }

/**
 * Reads the result of a query, or of a hook of the content store. What was known stays known while it is asked for again,
 * and when that fails. What failed stays failed until there is an answer, or the screen would flicker with each attempt.
 */
export const known = <Data>({ currentData, error, refetch }: Asked<Data>): Known<Data> => {
  if (currentData !== undefined) return { state: 'known', data: currentData }
  return error === undefined ? { state: 'loading' } : { state: 'failed', retry: refetch }
}

const onlyAnswer = <Data>({ currentData, error }: Omit<Asked<Data>, 'refetch'>) => ({ currentData, error })

/** Options of a query hook whose component shows the answer alone: it isn't drawn again only because that is renewed. */
export const answerOnly = <Data>() => ({ selectFromResult: onlyAnswer<Data> })

/** The value, or nothing while it isn't known: for what draws the same in both cases. */
export const dataOf = <Data>(answer: Known<Data>): Data | undefined =>
  answer.state === 'known' ? answer.data : undefined

/** Several answers as one: failed as soon as one has, known once all are. To retry asks for those that failed. */
export function together<Parts extends object>(answers: { [Name in keyof Parts]: Known<Parts[Name]> }): Known<Parts> {
  const entries = Object.entries<Known<unknown>>(answers)
  const failed = entries.flatMap(([, answer]) => (answer.state === 'failed' ? answer : []))
  if (failed.length > 0) return { state: 'failed', retry: () => Promise.all(failed.map(({ retry }) => retry())) }
  if (entries.some(([, { state }]) => state === 'loading')) return { state: 'loading' }
  return { state: 'known', data: Object.fromEntries(entries.map(([name, answer]) => [name, dataOf(answer)])) as Parts }
}
