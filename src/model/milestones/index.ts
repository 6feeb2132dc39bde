export * from './newBadges'
export * from './table'
