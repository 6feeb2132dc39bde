import * as z from 'zod/mini'
import type { AllergenFree } from '@/model/allergens'

export const text = z.string()
export const texts = z.array(text)
export const allergenFree = texts as z.ZodMiniType as z.ZodMiniType<AllergenFree>
export const flag = z.boolean()
export const optionalText = z.optional(text)
export const optionalFlag = z.optional(flag)
export const nullishText = z.nullish(text)
export const nullishTexts = z.nullish(texts)
export const anything = z.optional(z.unknown())

export const sys = z.object({ id: text })
export const contentImage = z.object({ image: z.object({ url: z.url() }) })
export const itemsOf = <Item extends z.ZodMiniType>(item: Item) => z.object({ items: z.array(item) })

export const itemStatus = z.enum(['completed', 'not_completed', 'in_progress'])
export const skillStatus = z.enum(['completed', 'not_started', 'in_progress'])
export const completionType = z.enum(['foods', 'recipes', 'ingredients', 'series', 'mixed'])

/** The food that carries the allergen of a series. */
export const serieAllergenFood = z.object({
  id: text,
  title: text,
  foodTypeCollection: itemsOf(z.object({ name: text })),
  featureImage: z.nullable(contentImage),
})

export type ItemStatus = z.infer<typeof itemStatus>
export type SkillStatus = z.infer<typeof skillStatus>
export type CompletionType = z.infer<typeof completionType>
export type SerieAllergenFood = z.infer<typeof serieAllergenFood>
