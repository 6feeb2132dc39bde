export * from './customFood'
export * from './foodLogs'
export * from './mealLogs'
export { sortIntoDays } from './sortIntoDays'
