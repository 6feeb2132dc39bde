export { FoodSuggestionForm } from './FoodSuggestionForm'
export type { Suggestion } from './sendSuggestion'
