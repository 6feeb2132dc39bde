/*
 * Defines the checks for two answers of the service: the foods and series offered for a skill, and
 * the meals found for chosen foods. Small object schemas are built from the shared pieces in
 * `./parts` and nested into the two exported ones, and the types at the end are inferred from
 * them, so a field changed here changes its type as well. A plain `z.object` drops the keys it
 * doesn't name, so a new field has to be listed before it gets through a passing check.
 */
import * as z from 'zod/mini'
import {
  allergenFree,
  allergens,
  contentImage,
  flag,
  foodTitle,
  identity,
  itemStatus,
  itemsOf,
  mealTitle,
  nullishText,
  nullishTexts,
  optionalFlag,
  optionalText,
  serieAllergenFood,
  sys,
  text,
  texts,
} from './parts'

/** What is offered while a skill's foods and meals are being chosen. */

const foodOfMeal = z.object({ sys, title: optionalText })

/**
 * One shape serves all three food lists of `foodsAndSeriesSchema`. `attributes` may be missing, so
 * a reader can't count on finding `allergenFree`.
 */
const skillFoodOption = z.object({
  sys,
  title: foodTitle,
  slug: text,
  attributes: z.optional(z.object({ allergenFree })),
  foodTypeCollection: itemsOf(z.object({ sys: z.optional(sys), name: text })),
  featureImage: z.nullish(contentImage),
  serieId: optionalText,
  isFromSkill: optionalFlag,
})

/**
 * Used by the series of both answers, so a stricter field here can make either of them fail.
 */
const serieMealRecipe = z.object({
  sys,
  title: mealTitle,
  allergens: z.nullish(allergens),
  dietary: nullishTexts,
  cookTime: text,
  featureImage: contentImage,
  foodsCollection: itemsOf(z.object({ sys, title: text })),
})

/**
 * `allergenImage` comes as an object with a `url` or as plain text, and a reader has to tell the
 * two apart. In `mealsSerie` it is text only.
 */
const foodsAndSeriesSerie = z.object({
  sys: z.optional(sys),
  title: text,
  allergen: identity,
  isRequired: optionalFlag,
  allergenImage: z.optional(z.union([z.object({ url: z.url() }), text])),
  cookTime: optionalText,
  allergens: z.optional(allergens),
  dietary: z.optional(texts),
  featureImage: z.nullish(contentImage),
  foodsCollection: z.optional(itemsOf(foodOfMeal)),
  recipesCollection: z.optional(itemsOf(serieMealRecipe)),
  allergenFood: z.optional(serieAllergenFood),
})

/**
 * `completionType` lists 'serie' here, which the skills themselves refuse in `skills.ts`.
 */
const skillMetadata = z.object({
  title: text,
  shortDescription: nullishText,
  completionQuantity: z.nullish(z.number()),
  completionType: z.nullish(z.enum(['foods', 'recipes', 'serie'])),
  isOnlyAllergen: z.nullish(flag),
  foodScreenTitle: text,
  foodScreenDescription: nullishText,
})

/**
 * The two totals are plain numbers of the service; nothing compares them with the length of the
 * lists.
 */
export const foodsAndSeriesSchema = z.object({
  recommendedFoods: z.array(skillFoodOption),
  similarFoodOptions: z.array(skillFoodOption),
  newAllergenFoods: z.array(skillFoodOption),
  series: z.array(foodsAndSeriesSerie),
  seriesId: nullishText,
  babyAllergens: allergens,
  totalRecommendedBeforeFiltering: z.number(),
  totalSimilarBeforeFiltering: z.number(),
  skillId: optionalText,
  skillMetadata: z.optional(skillMetadata),
})

/**
 * Unlike `serieMealRecipe`, this one passes without `cookTime` or `featureImage`.
 */
const mealsRecipe = z.object({
  sys,
  title: mealTitle,
  cookTime: optionalText,
  allergens: z.nullish(allergens),
  dietary: nullishTexts,
  isFromSerie: z.nullish(flag),
  featureImage: z.optional(contentImage),
  foodsCollection: itemsOf(foodOfMeal),
})

/**
 * Recipes may come in `recipesCollection`, in `recipes`, in both or in neither. Only those in
 * `recipes` can carry a `status`.
 */
const mealsSerie = z.object({
  id: identity,
  title: text,
  allergen: identity,
  isRequired: optionalFlag,
  allergenImage: optionalText,
  isFromSkill: optionalFlag,
  status: z.optional(itemStatus),
  sys: z.optional(sys),
  recipesCollection: z.optional(itemsOf(serieMealRecipe)),
  recipes: z.optional(
    z.array(
      z.object({
        sys,
        title: mealTitle,
        allergens: z.nullish(allergens),
        dietary: nullishTexts,
        status: z.optional(itemStatus),
      }),
    ),
  ),
})

export const mealsSchema = z.object({
  recipes: z.array(mealsRecipe),
  totalFound: z.number(),
  searchedFoodIds: texts,
  babyId: text,
  skillId: optionalText,
  recipesInSkill: z.optional(z.number()),
  totalRecipesInSkill: z.optional(z.number()),
  series: z.optional(z.array(mealsSerie)),
  foodsWithMeals: z.optional(texts),
  foodsWithoutMeals: z.optional(texts),
  mealScreenTitle: optionalText,
  mealScreenDescription: optionalText,
})

export type SkillFoodOption = z.infer<typeof skillFoodOption>
export type SerieMealRecipe = z.infer<typeof serieMealRecipe>
export type FoodsAndSeriesSerie = z.infer<typeof foodsAndSeriesSerie>
export type SkillMetadata = z.infer<typeof skillMetadata>
export type FoodsAndSeries = z.infer<typeof foodsAndSeriesSchema>
export type MealsRecipe = z.infer<typeof mealsRecipe>
export type MealsSerie = z.infer<typeof mealsSerie>
export type Meals = z.infer<typeof mealsSchema>
