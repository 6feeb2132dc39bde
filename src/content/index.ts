export * from '@/model/records'
export * from './reading'
export * from './rendering'
export * from './search'
