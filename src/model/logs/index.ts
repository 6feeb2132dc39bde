export * from './customFood'
export * from './foodLogs'
