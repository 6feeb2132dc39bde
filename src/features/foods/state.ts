import type { Middleware } from '@reduxjs/toolkit'

export const bookmarksMiddleware: Middleware = () => (next) => (action) => next(action)
