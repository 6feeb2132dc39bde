import { flagsSchema } from './flags'
import {
  addMealsToPlanResponseSchema,
  mealPlanRecipesForHomeSchema,
  mealPlanSchema,
  removeMealFromPlanResponseSchema,
} from './mealPlan'
import { foodsAndSeriesSchema, mealsSchema } from './selection'
import { activeSkillSchema, currentSkillsSchema } from './skills'
import {
  completeFirstSkillFromOnboardingSchema,
  createSkillSchema,
  doneRecipeSchema,
  markAllergenReportedSchema,
  markAllergenToleratedSchema,
  reportAllergenSchema,
  retryAllergenSchema,
  updateSkillContentSchema,
} from './writes'

export { foodHitSchema } from './foodSearch'
export { softValidate } from './softValidate'

/** What each endpoint's answer is read as. */
export const answerSchemas = {
  getCurrentSkills: currentSkillsSchema,
  getSkill: activeSkillSchema,
  getFoodsAndSeries: foodsAndSeriesSchema,
  getMeals: mealsSchema,
  getMealPlan: mealPlanSchema,
  getMealPlanRecipesForHome: mealPlanRecipesForHomeSchema,
  getFlags: flagsSchema,
  addMealsToPlan: addMealsToPlanResponseSchema,
  removeMealFromPlan: removeMealFromPlanResponseSchema,
  createSkill: createSkillSchema,
  updateSkillContent: updateSkillContentSchema,
  markRecipeAsDoneV3: doneRecipeSchema,
  reportAllergenV3: reportAllergenSchema,
  retryAllergenV3: retryAllergenSchema,
  markAllergenTolerated: markAllergenToleratedSchema,
  markAllergenReported: markAllergenReportedSchema,
  completeFirstSkillFromOnboarding: completeFirstSkillFromOnboardingSchema,
}
