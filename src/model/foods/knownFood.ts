import type { AllergenFree } from '@/model/allergens'
import type { ImageSizes } from '@/model/records'

/** What is known of a food before its page has loaded: a card, a log's food, or nothing but its id. */
export type KnownFood = {
  id: string
  title?: string
  image?: { sizes?: Partial<ImageSizes> }
  categories?: { name: string }[]
  attributes?: {
    age?: string
    allergens?: AllergenFree
    allergenFree?: AllergenFree
    ironRich?: boolean | null
  }
}
