export * from './favourites'
export type { KnownFood } from './knownFood'
