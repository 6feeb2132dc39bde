export * from './search/state'
