export { ALL_ALLERGENS, type AllergenGroup } from './allergens'
