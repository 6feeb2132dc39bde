export * from './favourites'
export type { KnownFood } from './knownFood'
export * from './search'
export * from './suggestion'
