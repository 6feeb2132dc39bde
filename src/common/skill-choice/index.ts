export { openAddFoods } from './openAddFoods'
export { handleFoodSearch, handleMealSearch } from './searches'
export * from './slice'
export { selectLeftOfMade, useMadeMeals } from './useMadeMeals'
