export { AeroFoodCard } from './AeroFoodCard'
export { AeroMealCard } from './AeroMealCard'
