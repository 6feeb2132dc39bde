/**
 * What a screen reads of the services. Loading, failed and empty are three things: a missing answer is never a value
 * such as "no allergies", and the type lets nobody take it for one.
 */
export type Known<Data> = { state: 'known'; data: Data } | { state: 'loading' } | { state: 'failed'; retry: () => void }

type Asked<Data> = { currentData?: Data; isError: boolean; isFetching: boolean; refetch: () => unknown }

/** Of a query's result. What was known stays known while it is asked for again, and when that fails. */
export const known = <Data>({ currentData, isError, isFetching, refetch }: Asked<Data>): Known<Data> => {
  if (currentData !== undefined) return { state: 'known', data: currentData }
  return isError && !isFetching ? { state: 'failed', retry: refetch } : { state: 'loading' }
}

/** The value, or nothing while it isn't known: for what draws the same in both cases. */
export const dataOf = <Data>(answer: Known<Data>): Data | undefined =>
  answer.state === 'known' ? answer.data : undefined
