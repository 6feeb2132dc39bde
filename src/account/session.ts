/** The sign-in's tokens alone: what requests and navigation need, free of everything that itself sends requests. */
export * from './auth/slice'
