export { useCookMeal } from './useCookMeal'
