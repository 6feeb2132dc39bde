export * from './skills'
