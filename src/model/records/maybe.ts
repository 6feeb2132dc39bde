/** The services leave out or null whatever they don't have. */
export type Maybe<T> = T | null | undefined
