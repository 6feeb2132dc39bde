import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

/** What was to be changed is no longer there: the other parent has deleted it. */
export const GONE: FetchBaseQueryError = { status: 404, data: undefined }

/** Only by the service's word, a record: a gateway that finds no service says so in a text, a page or not at all. */
export const isGone = (error: unknown): boolean => {
  const { status, data } = (error ?? {}) as { status?: unknown; data?: unknown }
  return status === GONE.status && data !== null && typeof data !== 'string'
}
