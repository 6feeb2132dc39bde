export type { Flags } from './flags'
export type { FoodHit } from './foodSearch'
export type { HomeMealPlan, HomeMealPlanRecipe, MealPlan, MealPlanDay, MealPlanRecipe } from './mealPlan'
export type { CompletionType, ItemStatus, SerieAllergenFood, SkillStatus } from './parts'
export type {
  FoodsAndSeries,
  FoodsAndSeriesSerie,
  Meals,
  MealsRecipe,
  MealsSerie,
  SerieMealRecipe,
  SkillFoodOption,
  SkillMetadata,
} from './selection'
export type {
  BabyAllergenStatus,
  CompletedSkillRecipe,
  CurrentSkills,
  SerieRecipe,
  SkillFood,
  SkillQuote,
  SkillRecipe,
  SkillSerie,
  SkillSummary,
  SkillVideo,
} from './skills'
