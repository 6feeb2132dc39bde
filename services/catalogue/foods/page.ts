import type { Months, Pair } from './facts'

/** What a food's page tells. Texts are pairs: English, Spanish. */
export type Page = {
  /** The food in running text, where the title in lower case would not do. */
  called?: string
  when?: Pair
  healthy: Pair
  hazard: Pair
  /** Where the names of its allergen groups would be wrong: what it contains. */
  contains?: Pair
  /** Said before the advice that holds for every food of the same allergen group. */
  allergy?: Pair
  faq?: { question: Pair; answer: Pair }[]
  warnings?: Pair[]
  videos?: string[]
  /** How to serve it, by age in months. */
  ages: Partial<Record<Months, Pair>>
  intro?: Pair
  hint?: Pair
  pictures?: { icons: string[]; caption: Pair }[]
  preparationVideos?: string[]
  recipe?: FoodRecipe
  tips?: Pair
  reviewed?: true
  hideRelatedCount?: true
  withoutPicture?: true
}

type FoodRecipe = {
  title: Pair
  subtitle?: Pair
  /** Icons on the plate; none for a recipe without a picture. */
  icons?: string[]
  info?: Pair
  yield?: Pair
  cookingTime?: Pair
  ageSuggestion?: Pair
  ingredients: Pair
  directions: Pair
  flavorPairings?: Pair
}
