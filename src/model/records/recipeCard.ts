import { settings } from '@/platform'
import { type AllergenFree, allergenFree, isContentKnown } from '../allergens/allergenFree'
import { listOfFoods } from '../allergens/recipes'
import type { Maybe } from './maybe'
import { type EntryPicture, entryPictureUrl, hitImage, type ImageSizes, type SizedImage } from './pictures'
import { foodTitle, mealTitle } from './titles'

/** A recipe as the search indexes hold it. */
export type RecipeHit = {
  id: string
  objectID?: string
  slug?: string
  title?: Maybe<string>
  order?: Maybe<number>
  createdAt?: number
  recipeCategories?: Maybe<string[]>
  featureImage?: Maybe<EntryPicture>
  featureImageHq?: Maybe<EntryPicture>
  age?: string
  meal?: string
  cookTime?: string
  skillLevel?: string
  mealFilters?: string[]
  yield?: string
  allergens?: Maybe<string[]>
  foodsWithDetails?: Maybe<
    { id: string; title: string; featureImage?: Maybe<EntryPicture>; allergenFree?: Maybe<AllergenFree> }[]
  >
}

type RecipeCardFood = { id: string; title: string; image: { sizes: ImageSizes }; allergenFree: AllergenFree }

/** A recipe in lists and search results. */
export type RecipeCard = {
  id: string
  objectID: string
  url: string
  title: string
  /** Recipes without a place of their own come last. */
  order: number
  slug?: string
  date?: number
  categories: string[]
  image: SizedImage
  age?: string
  meal?: string
  cookTime?: string
  skillLevel?: string
  mealFilters?: string[]
  recipeYield?: string
  /** Absent where nobody knows. */
  allergens?: string[]
  foodsWithDetails?: RecipeCardFood[]
}

/** Old records lack the list of allergens: their foods tell. They also speak against an empty one. */
export function withAllergens<Card extends Pick<RecipeCard, 'allergens' | 'foodsWithDetails'>>(card: Card): Card {
  if (card.allergens?.length) return card
  const foods = card.foodsWithDetails?.map(({ title, allergenFree: allergens }) => ({ title, allergens }))
  return { ...card, allergens: listOfFoods(card.allergens ? foods?.filter(isContentKnown) : foods) ?? card.allergens }
}

/** Withdrawn entries leave gaps: nobody knows what stood there. */
const whole = <Item>(items: Maybe<readonly Maybe<Item>[]>): Item[] | undefined =>
  items?.every((item) => item) ? (items as Item[]) : undefined

const toRecipeCard = (recipe: RecipeHit): RecipeCard => ({
  id: recipe.id,
  objectID: recipe.objectID ?? recipe.id,
  url: `${settings.WEB_ORIGIN}/${recipe.slug ? `${recipe.slug}/` : ''}`,
  title: mealTitle(recipe.title),
  order: recipe.order || 9999,
  slug: recipe.slug,
  date: recipe.createdAt,
  categories: recipe.recipeCategories ?? [],
  image: hitImage(entryPictureUrl(recipe.featureImageHq) ? recipe.featureImageHq : recipe.featureImage),
  age: recipe.age,
  meal: recipe.meal,
  cookTime: recipe.cookTime,
  skillLevel: recipe.skillLevel,
  mealFilters: recipe.mealFilters,
  recipeYield: recipe.yield,
  allergens: whole(recipe.allergens),
  foodsWithDetails: whole(recipe.foodsWithDetails)?.map((food) => ({
    id: food.id,
    title: foodTitle(food.title),
    image: { sizes: hitImage(food.featureImage).sizes },
    allergenFree: food.allergenFree ?? allergenFree([]),
  })),
})

/** A recipe without an id can't be opened. */
export const transformRecipesSearchResults = (recipes: Maybe<readonly Maybe<RecipeHit>[]>): RecipeCard[] =>
  (recipes ?? []).flatMap((recipe) => (recipe?.id ? withAllergens(toRecipeCard(recipe)) : []))
