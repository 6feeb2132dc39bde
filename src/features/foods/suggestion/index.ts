export { FoodSuggestionForm } from './FoodSuggestionForm'
export { type Suggestion, sendSuggestion } from './sendSuggestion'
