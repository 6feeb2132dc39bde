export { openAddFoods } from './openAddFoods'
export { handleFoodSearch, handleMealSearch } from './searches'
export * from './slice'
