/*
 * Describes one hit of the hosted food search, the food itself next to its highlight, and derives
 * the FoodHit type from that schema, so that the runtime check and the static type can't drift
 * apart.
 */
import * as z from 'zod/mini'
import { entryPicture } from './mealPlan'
import { allergenFree, anything, flag, text, texts } from './parts'

const document = z.object({
  id: text,
  objectID: text,
  title: text,
  slug: text,
  foodType: texts,
  allergenFree: z.optional(allergenFree),
  featureImage: entryPicture,
  nutritionRating: z.number(),
  prepTime: z.number(),
  poopFriendly: flag,
  ironRich: flag,
  eaterExperience: text,
  content: texts,
  createdAt: z.number(),
  relatedRecipesCount: z.optional(z.number()),
  contentType: anything,
  rating: anything,
})

/** A food as the hosted search finds it, with all that choosing it takes. */
export const foodHitSchema = z.object({ document, highlight: anything })

export type FoodHit = z.infer<typeof foodHitSchema>
