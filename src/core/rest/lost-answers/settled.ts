import type { FetchBaseQueryError, QueryReturnValue } from '@reduxjs/toolkit/query'

type Answer = QueryReturnValue<unknown, FetchBaseQueryError, object>

const PLAIN_NO = 409

/** A page comes from somebody on the way, such as a proxy or the login of a hotel's network: the service knows of nothing. */
export const isPage = (body: string) => body.trimStart().startsWith('<')

const isTaken = (error: FetchBaseQueryError) =>
  error.status === 'PARSING_ERROR' && error.originalStatus < 300 && !isPage(error.data)

/**
 * What a write is answered. The service has taken what it doesn't refuse, whether it says so in a record, in a word or not
 * at all; fields may be missing then. `success: false` is a refusal like any other.
 */
export function settled(answer: Answer): Answer {
  const { data, error, meta } = answer
  if (error) return isTaken(error) ? { data: {}, meta } : answer
  if (typeof data !== 'object' || data === null) return { data: {}, meta }
  return 'success' in data && data.success === false ? { error: { status: PLAIN_NO, data }, meta } : answer
}

/** The service did answer, by `success: false`. */
export const isPlainNo = (error: unknown): boolean => {
  const { status, data } = error as { status?: unknown; data?: { success?: unknown } }
  return status === PLAIN_NO && data?.success === false
}
