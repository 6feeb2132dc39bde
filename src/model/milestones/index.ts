export * from './earned'
export * from './newBadges'
export * from './table'
export * from './withFood'
