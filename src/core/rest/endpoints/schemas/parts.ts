import * as z from 'zod/mini'
import type { AllergenFree } from '@/model/allergens'
import * as titles from '@/model/records/titles'
import { identity as needed, type Read, wholeList } from '../../gaps'

export const text = z.string()
export const texts = z.array(text)

const ownReaders = new Map<object, Read<unknown>>()

/** How a part is read when its answer has gaps, where its type doesn't say enough. */
export const ownReaderOf = (schema: object) => ownReaders.get(schema)

export function readBy<Schema extends z.ZodMiniType>(read: Read<unknown>, schema: Schema): Schema {
  ownReaders.set(schema, read)
  return schema
}

export const identity = readBy(needed, z.string())
export const foodTitle = readBy(titles.foodTitle, z.string())
export const mealTitle = readBy(titles.mealTitle, z.string())

/** A list that tells of allergies is never filled in. */
export const orNotKnown = <Item extends z.ZodMiniType>(item: Item, read: Read<unknown>) =>
  readBy(wholeList(read), z.array(item)) as z.ZodMiniType as z.ZodMiniType<z.output<Item>[] | undefined>

export const flag = z.boolean()
export const optionalText = z.optional(text)
export const optionalFlag = z.optional(flag)
export const nullishText = z.nullish(text)
export const nullishTexts = z.nullish(texts)
export const anything = z.optional(z.unknown())

/** What a meal contains, and what a food does not contain. */
export const allergens = orNotKnown(text, needed)
export const allergenFree = allergens as z.ZodMiniType as z.ZodMiniType<AllergenFree | undefined>

export const sys = z.object({ id: identity })
export const contentImage = z.object({ image: z.object({ url: z.url() }) })
export const itemsOf = <Item extends z.ZodMiniType>(item: Item) => z.object({ items: z.array(item) })

export const itemStatus = z.enum(['completed', 'not_completed', 'in_progress'])
export const skillStatus = z.enum(['completed', 'not_started', 'in_progress'])
export const completionType = z.enum(['foods', 'recipes', 'ingredients', 'series', 'mixed'])

/** The food that carries the allergen of a series. */
export const serieAllergenFood = z.object({
  id: identity,
  title: foodTitle,
  foodTypeCollection: itemsOf(z.object({ name: text })),
  featureImage: z.nullable(contentImage),
})

export type ItemStatus = z.infer<typeof itemStatus>
export type SkillStatus = z.infer<typeof skillStatus>
export type CompletionType = z.infer<typeof completionType>
export type SerieAllergenFood = z.infer<typeof serieAllergenFood>
