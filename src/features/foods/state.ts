/*
 * Offers the store middleware of the foods feature as one list.
 */
import { bookmarksMiddleware } from './bookmarksMiddleware'

export const middleware = [bookmarksMiddleware]
