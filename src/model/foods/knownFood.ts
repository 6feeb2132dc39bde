import type { ImageSizes } from '@/model/records'

/** What is known of a food before its page has loaded: a card, a log's food, or nothing but its id. */
export type KnownFood = {
  id: string
  title?: string
  image?: { sizes?: Partial<ImageSizes> }
  categories?: { name: string }[]
  attributes?: {
    age?: string
    /** The allergen groups that the food does not contain. */
    allergens?: string[]
    ironRich?: boolean | null
  }
}
