/*
 * Undefined in browsers, so callers must check before they call; the import is of a type only and
 * loads nothing.
 */
import type { storeReview as phones } from './storeReview'

export const storeReview: typeof phones = undefined
