export {
  acceptedAllergenTermsSelector,
  currentWeekSelector,
  nextMealSelector,
  recipeStatusSelector,
} from './selectors'
export { type GuidedRecipe, type GuideProgress, guideReducer, trackRecipe } from './slice'
