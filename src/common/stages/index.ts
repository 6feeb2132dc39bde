export { handleFoodSearch, handleMealSearch } from './searches'
export * from './slice'
