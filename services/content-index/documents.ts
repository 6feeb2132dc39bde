/*
 * Turns catalogue recipes, guides and articles into the flat records that the indexes search and
 * answer with, in the language of the view. The builders resolve food and category ids through the
 * catalogue's maps and leave out the key of a missing picture. recipeCard starts from recipeRecord
 * and reshapes its result for the REST listing, so a change to a field it reads shows in both
 * answers. No state is kept between calls.
 */
import {
  type Article,
  catalogue,
  type Food,
  foodById,
  type Group,
  type Guide,
  type Picture,
  type Recipe,
  recipeCategoryById,
} from '../catalogue'
import { daysBefore, type EntryPicture, entryPicture, pictureUrl, type View } from '../view'

export type RecipeRecord = {
  id: string
  objectID: string
  title: string
  slug: string
  /**
   * Zero stands for a recipe without an order; the sorting of the recipes index and recipeCard
   * both read it that way.
   */
  order: number
  /** seconds */
  createdAt: number
  recipeCategories: string[]
  featureImage?: EntryPicture
  featureImageHq?: EntryPicture
  age: string
  skillLevel: string
  meal: string
  /**
   * recipeRecord passes on the recipe's own array, not a copy, so changing it in a record would
   * change the recipe.
   */
  mealFilters: string[]
  cookTime: string
  yield: string
  dietary: string[]
  /**
   * Spacing around the first hyphen is levled by allergenName: 'Tree nut-pecan' and 'Tree nut -
   * pecan' both come out as the latter.
   */
  allergens: string[]
  /**
   * Missing altogether for recipes marked foodsNotIndexed, which differs from an empty list: that
   * means no food was found.
   */
  foodsWithDetails?: { id: string; title: string; featureImage?: EntryPicture; allergenFree: Group[] }[]
  contentType: 'pageRecipe'
}

export type GuideRecord = {
  id: string
  objectID: string
  title: string
  /**
   * The catalogue's type with a small first letter, so AppGuidesTypeFoodList becomes
   * appGuidesTypeFoodList.
   */
  contentType: Uncapitalize<Guide['type']>
  coverImage: EntryPicture
}

export type ArticleRecord = {
  id: string
  objectID: string
  title: string
  slug: string
  appTitle?: string
  showInApp: boolean
  featureImage?: EntryPicture
  appFeatureImage?: EntryPicture
  seoDescription: string
  readTime: number
  targetAgeGroup: string[]
  contentType: 'pageArticle'
}

/**
 * contentType tells the members apart; fields outside the shared ones need a check such as 'order'
 * in record before they are read.
 */
export type SearchRecord = RecipeRecord | GuideRecord | ArticleRecord

/**
 * Patterns between word boundaries find a word inside a longer text, while those between ^ and $
 * need the whole text to match. None has the g flag, so each replaces its first find only. In
 * Spanish '9 months +' becomes '9 meses +', and '1 hour 20 minutes' becomes '1 hora 20 minutos'.
 */
const SPANISH_WORDS: [RegExp, string][] = [
  [/\bmonths\b/, 'meses'],
  [/\byears\b/, 'años'],
  [/\bminutes\b/, 'minutos'],
  [/\bhours\b/, 'horas'],
  [/\bhour\b/, 'hora'],
  [/^Easy$/, 'Fácil'],
  [/^Moderate$/, 'Moderado'],
  [/^Ambitious$/, 'Ambicioso'],
  [/^Breakfast$/, 'Desayuno'],
  [/^Lunch$/, 'Almuerzo'],
  [/^Dinner$/, 'Cena'],
  [/^Side$/, 'Guarnición'],
  [/^Snack$/, 'Merienda'],
  [/^Daycare$/, 'Guardería'],
  [/^Dessert$/, 'Postre'],
]

/** Cards show ages, times, levels and meals as they come, so a Spanish answer holds them in Spanish. */
export const worded = (text: string, view: View) =>
  view.language === 'es' ? SPANISH_WORDS.reduce((result, [word, spanish]) => result.replace(word, spanish), text) : text

/**
 * Made to be spread into a record: without a picture it adds no key at all, rather than a key
 * holding undefined. The cast is needed because TypeScript widens a computed key to string.
 */
const optionalPicture = <K extends string>(key: K, picture: Picture | null | undefined, view: View) =>
  (picture ? { [key]: entryPicture(picture, view) } : {}) as { [P in K]?: EntryPicture }

/** Editors wrote pecan in two ways; the indexes hold one. */
const allergenName = (name: string) => name.replace(/\s*-\s*/, ' - ')

/**
 * An id that the catalogue does not know yields an empty list, which flatMap drops, so the result
 * may be shorter than recipe.foods but holds no gaps.
 */
const foodsOf = (recipe: Recipe): Food[] => recipe.foods.flatMap((id) => foodById.get(id) ?? [])

const categoriesOf = (recipe: Recipe, view: View) =>
  recipe.categories.flatMap((id) => recipeCategoryById.get(id)?.name[view.language] ?? [])

/**
 * getTime gives milliseconds, hence the division by 1000 for createdAt. Spreading false adds
 * nothing, which is how foodsWithDetails stays out for recipes marked foodsNotIndexed.
 */
export const recipeRecord = (recipe: Recipe, view: View): RecipeRecord => ({
  id: recipe.id,
  objectID: recipe.id,
  title: recipe.title[view.language],
  slug: recipe.slug,
  order: recipe.order ?? 0,
  createdAt: daysBefore(view.now, recipe.createdDaysAgo).getTime() / 1000,
  recipeCategories: categoriesOf(recipe, view),
  ...optionalPicture('featureImage', recipe.picture, view),
  ...optionalPicture('featureImageHq', recipe.pictureHq, view),
  age: worded(recipe.age, view),
  skillLevel: worded(recipe.skillLevel, view),
  meal: recipe.meal,
  mealFilters: recipe.mealFilters,
  cookTime: worded(recipe.cookTime, view),
  yield: recipe.yield[view.language],
  dietary: recipe.dietary,
  allergens: recipe.allergens.map(allergenName),
  ...(!recipe.foodsNotIndexed && {
    foodsWithDetails: foodsOf(recipe).map((food) => ({
      id: food.id,
      title: food.title[view.language],
      ...optionalPicture('featureImage', food.picture, view),
      allergenFree: food.allergenFree ?? [],
    })),
  }),
  contentType: 'pageRecipe',
})

/**
 * Any type but AppGuidesTypeFoodList comes out as appGuidesTypeTopics, so a further guide type
 * would need its own case here.
 */
export const guideRecord = (guide: Guide, view: View): GuideRecord => ({
  id: guide.id,
  objectID: guide.id,
  title: guide.title[view.language],
  contentType: guide.type === 'AppGuidesTypeFoodList' ? 'appGuidesTypeFoodList' : 'appGuidesTypeTopics',
  coverImage: entryPicture(guide.cover, view),
})

/**
 * appTitle is left out when the article has none, whereas a missing read time becomes 0.
 */
export const articleRecord = (article: Article, view: View): ArticleRecord => ({
  id: article.id,
  objectID: article.id,
  title: article.title[view.language],
  slug: article.slug,
  ...(article.appTitle && { appTitle: article.appTitle[view.language] }),
  showInApp: article.showInApp,
  ...optionalPicture('featureImage', article.picture, view),
  ...optionalPicture('appFeatureImage', article.appPicture, view),
  seoDescription: article.seoDescription[view.language],
  readTime: article.readTime ?? 0,
  targetAgeGroup: article.targetAgeGroup,
  contentType: 'pageArticle',
})

export type Sizes = Record<'md' | 'lg' | 'xl' | 'square', string>

const SIZES: Sizes = { md: 'w=180&h=180', lg: 'w=480&h=320', xl: 'w=800&h=580', square: 'w=800&h=800' }

/**
 * All four keys are present even without a picture, so callers can read a size without checking
 * first.
 */
const sizes = (picture: Picture | null | undefined, view: View): Sizes => {
  const at = (size: string) => (picture ? `${pictureUrl(picture, view)}?${size}&q=100&fm=webp` : '')
  return { md: at(SIZES.md), lg: at(SIZES.lg), xl: at(SIZES.xl), square: at(SIZES.square) }
}

/** A recipe as the REST service lists it: the shape that the app makes of a search record. */
export type RecipeCard = {
  id: string
  objectID: string
  url: string
  title: string
  order: number
  slug: string
  date: number
  categories: string[]
  age: string
  meal: string
  cookTime: string
  skillLevel: string
  mealFilters: string[]
  recipeYield: string
  allergens: string[]
  foodsWithDetails: { id: string; title: string; image: { sizes: Sizes }; allergenFree: Group[] }[]
  image: { title: ''; caption: ''; sizes: Sizes }
  isOrvanta?: boolean
  fromMealPlan?: boolean
  weekId?: string
}

/**
 * An order of 0 becomes 9999 here, which puts recipes without one behind the numbered ones in an
 * ascending sort. Foods are read from the recipe, not the record, so they are listed even when
 * foodsNotIndexed keeps them out of the index. The three optional flags are compared with
 * undefined, so an isOrvanta of false is still passed on.
 */
export const recipeCard = (recipe: Recipe, view: View): RecipeCard => {
  const record = recipeRecord(recipe, view)
  return {
    id: record.id,
    objectID: record.objectID,
    url: `http://${view.host}/web/${record.slug}/`,
    title: record.title,
    order: record.order || 9999,
    slug: record.slug,
    date: record.createdAt,
    categories: record.recipeCategories,
    age: record.age,
    meal: record.meal,
    cookTime: record.cookTime,
    skillLevel: record.skillLevel,
    mealFilters: record.mealFilters,
    recipeYield: record.yield,
    allergens: record.allergens,
    foodsWithDetails: foodsOf(recipe).map((food) => ({
      id: food.id,
      title: food.title[view.language],
      image: { sizes: sizes(food.picture, view) },
      allergenFree: food.allergenFree ?? [],
    })),
    image: { title: '', caption: '', sizes: sizes(recipe.pictureHq ?? recipe.picture, view) },
    ...(recipe.isOrvanta !== undefined && { isOrvanta: recipe.isOrvanta }),
    ...(recipe.fromMealPlan !== undefined && { fromMealPlan: recipe.fromMealPlan }),
    ...(recipe.weekId !== undefined && { weekId: recipe.weekId }),
  }
}

/**
 * The flag is negative, so a recipe that says nothing about it is indexed.
 */
export const indexedRecipes = (): Recipe[] => catalogue.recipes.filter((recipe) => !recipe.notIndexed)
