export { AeroFoodCard, type AeroFoodCardProps } from './AeroFoodCard'
export { AeroMealCard, type AeroMealCardProps } from './AeroMealCard'
