export * from './customFood'
export * from './foodLogs'
export * from './mealLogs'
export * from './sorting'
