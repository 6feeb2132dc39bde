export { ALLERGEN_SKILL, FIRST_SKILL } from './skillIds'
export * from './skills'
