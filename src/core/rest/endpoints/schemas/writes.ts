/*
 * Defines the checks for what the service answers to writes on the guided path. Most of them
 * spread the same pair, a success flag and a message, and add what the single write tells besides.
 */
import * as z from 'zod/mini'
import { flag, optionalFlag, optionalText, skillStatus, text } from './parts'

/** Answers to what a parent changes on the guided path. */

const told = { success: flag, message: text }

export const createSkillSchema = z.object({
  success: flag,
  skill: z.object({
    skillId: text,
    status: skillStatus,
    createdAt: text,
    recipesCount: z.number(),
    foodsCount: z.number(),
    seriesCount: z.number(),
    totalItems: z.number(),
  }),
})

export const updateSkillContentSchema = z.object(told)

/**
 * `skillProgress` may be missing, but if it comes, all three numbers have to be in it.
 */
export const doneRecipeSchema = z.object({
  ...told,
  skillCompleted: optionalFlag,
  recipeId: optionalText,
  skillId: optionalText,
  completedAt: optionalText,
  skillProgress: z.optional(z.object({ completedCount: z.number(), totalCount: z.number(), progress: z.number() })),
  recipesCompletedSkill: optionalFlag,
})

export const reportAllergenSchema = z.object({ ...told, serieId: text })

export const retryAllergenSchema = z.object({ ...told, allergen: text })
/**
 * These two are the same object as `retryAllergenSchema`, so a change to that one reaches all
 * three writes.
 */
export const markAllergenToleratedSchema = retryAllergenSchema
export const markAllergenReportedSchema = retryAllergenSchema

/**
 * Doesn't spread `told`, because `message` may be missing here.
 */
export const completeFirstSkillFromOnboardingSchema = z.object({
  success: flag,
  skillId: optionalText,
  skillTitle: optionalText,
  message: optionalText,
  error: optionalText,
})
