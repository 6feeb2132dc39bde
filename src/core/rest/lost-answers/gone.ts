import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

/** What was to be changed is no longer there: the other parent has deleted it. */
export const GONE: FetchBaseQueryError = { status: 404, data: undefined }

export const isGone = (error: unknown): boolean => (error as { status?: unknown } | undefined)?.status === GONE.status
