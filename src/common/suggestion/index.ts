export { FoodSuggestionForm } from './FoodSuggestionForm'
export { FoodSuggestionFormV3 } from './FoodSuggestionFormV3'
export { type Suggestion, sendSuggestion } from './sendSuggestion'
