export * from './reading'
export * from './records'
export * from './rendering'
export * from './search'
