import { settings } from '@/platform'
import type { AllergenFree } from '../allergens'
import type { Maybe } from './maybe'
import { type EntryPicture, hitImage, type SizedImage } from './pictures'
import { foodTitle } from './titles'

/** A food as the food index and the REST service list it. */
export type FoodDocument = {
  id: string
  slug?: Maybe<string>
  title?: Maybe<string>
  createdAt?: number
  foodType?: Maybe<string[]>
  featureImage?: Maybe<EntryPicture>
  allergenFree?: Maybe<AllergenFree>
  nutritionRating?: Maybe<number>
  eaterExperience?: Maybe<string>
  prepTime?: Maybe<number>
  poopFriendly?: Maybe<boolean>
  ironRich?: Maybe<boolean>
}

/** A food in lists and search results. */
export type FoodCard = {
  id: string
  url: string
  title: string
  date?: number
  categories: { name: string }[]
  image: SizedImage
  attributes: {
    /** Absent when nothing is known. */
    allergens?: AllergenFree
    rating: string
    age: string
    prepTime: string
    poopFriendly: boolean
    ironRich: boolean
  }
  warning: { title: string; content: string }
  description: { title: string; content: string }
}

/** Foods of several types list the one they are best known by first. */
export const getPrimaryFoodType = (foodTypes: Maybe<string[]>): string | undefined => foodTypes?.[0]

const toFoodCard = (food: FoodDocument): FoodCard => ({
  id: food.id,
  url: `${settings.WEB_ORIGIN}/${food.slug ? `${food.slug}/` : ''}`,
  title: foodTitle(food.title),
  date: food.createdAt,
  categories: [{ name: getPrimaryFoodType(food.foodType) ?? '' }],
  image: hitImage(food.featureImage),
  attributes: {
    allergens: food.allergenFree ?? undefined,
    rating: food.nutritionRating ? String(food.nutritionRating) : '',
    age: food.eaterExperience ? `${food.eaterExperience} +` : '',
    prepTime: food.prepTime?.toString() ?? '',
    poopFriendly: food.poopFriendly ?? false,
    ironRich: food.ironRich ?? false,
  },
  warning: { title: '', content: '' },
  description: { title: '', content: '' },
})

/** A food without an id can't be opened. */
export const transformSearchResults = (foods: Maybe<readonly Maybe<FoodDocument>[]>): FoodCard[] =>
  (foods ?? []).flatMap((food) => (food?.id ? toFoodCard(food) : []))
