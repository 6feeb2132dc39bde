/*
 * Describes a baby's meal plan in two forms, the full one and the one for the home screen, along
 * with the answers to adding and removing meals. Both forms group recipes by day through
 * recipesByDay, and the exported types are inferred from the schemas.
 */
import * as z from 'zod/mini'
import { allergens, itemStatus, itemsOf, mealTitle, nullishText, optionalText, sys, text, texts } from './parts'

export const entryPicture = z.object({
  fields: z.object({ image: z.object({ fields: z.object({ file: z.object({ url: text }) }) }) }),
})

const recipesByDay = <Recipe extends z.ZodMiniType>(recipe: Recipe) =>
  z.record(z.string(), z.object({ recipes: z.array(recipe) }))

const mealPlanRecipe = z.object({
  sys,
  title: mealTitle,
  slug: text,
  cookTime: optionalText,
  allergens,
  dietary: texts,
  featureImage: entryPicture,
  foodsCollection: itemsOf(z.object({ sys })),
})

export const mealPlanSchema = z.object({
  babyId: text,
  recipes: recipesByDay(mealPlanRecipe),
  createdAt: z.nullable(text),
  updatedAt: z.nullable(text),
})

/**
 * Unlike the full plan's recipe, this one carries a status, and its picture's url sits directly in
 * image instead of under fields.file.
 */
const homeMealPlanRecipe = z.object({
  sys,
  title: mealTitle,
  slug: optionalText,
  cookTime: optionalText,
  allergens: z.optional(allergens),
  dietary: z.optional(texts),
  featureImage: z.object({ fields: z.object({ image: z.object({ url: text }) }) }),
  foodsCollection: itemsOf(z.object({ sys })),
  status: itemStatus,
})

export const mealPlanRecipesForHomeSchema = z.object({
  babyId: text,
  recipes: recipesByDay(homeMealPlanRecipe),
  createdAt: nullishText,
  updatedAt: nullishText,
})

/**
 * Adding answers with the whole plan, whereas removing tells only a status and a message, so no
 * plan can be read from it.
 */
export const addMealsToPlanResponseSchema = mealPlanSchema
export const removeMealFromPlanResponseSchema = z.object({ status: text, message: text })

export type MealPlanRecipe = z.infer<typeof mealPlanRecipe>
export type MealPlan = z.infer<typeof mealPlanSchema>
export type MealPlanDay = MealPlan['recipes'][string]
export type HomeMealPlanRecipe = z.infer<typeof homeMealPlanRecipe>
export type HomeMealPlan = z.infer<typeof mealPlanRecipesForHomeSchema>
