/*
 * Builds the shapes in which several answers report the same things: meals, foods, series, the
 * quote of the day and logged foods. Each function takes catalogue or baby data plus a view, which
 * supplies the language and is passed on to build picture addresses. Larger records are put
 * together from smaller ones, so a change to foodOption also shows in the food inside a series.
 * References the catalogue cannot resolve are mostly left out rather than raised as errors.
 */
import {
  catalogue,
  embeddedById,
  type Food,
  foodById,
  foodTypeById,
  type Picture,
  type Recipe,
  type Serie,
} from '../catalogue'
import { worded } from '../content-index/documents'
import { pickOfTheDay } from '../derived/daily'
import { readCustomFood } from '../state/customFoods'
import type { Baby, FoodLog } from '../state/types'
import { pictureUrl, protocolRelativeUrl, type View } from '../view'

export const contentPicture = (picture: Picture, view: View) => ({ image: { url: pictureUrl(picture, view) } })

/** Answers that must hold a picture get a plain one where the catalogue has none. */
export const recipePicture = ({ picture, slug }: Recipe): Pick<Picture, 'path'> =>
  picture ?? { path: `/recipes/${slug}.png` }

/**
 * Uses the listed picture, which needs no fallback, whereas foodOption shows the food's own
 * picture and may have none.
 */
export const foodPicture = ({ listed }: Food): Pick<Picture, 'path'> => listed

/**
 * An id without a food is dropped, so a meal can show fewer foods than the recipe names.
 */
const foodsOf = (recipe: Recipe): Food[] => recipe.foods.flatMap((id) => foodById.get(id) ?? [])

/**
 * Keeps the order of the food's types and skips a type that is unknown or has no name in that
 * language.
 */
export const typeNames = (food: Food, language: View['language']) =>
  food.types.flatMap((id) => foodTypeById.get(id)?.name[language] ?? [])

export const mealRecord = (recipe: Recipe, view: View) => ({
  sys: { id: recipe.id },
  title: recipe.title[view.language],
  cookTime: worded(recipe.cookTime, view),
  allergens: recipe.allergens,
  dietary: recipe.dietary,
  featureImage: { image: { url: pictureUrl(recipePicture(recipe), view) } },
  foodsCollection: {
    items: foodsOf(recipe).map(({ id, title }) => ({ sys: { id }, title: title[view.language] })),
  },
})

/**
 * Without a picture featureImage is undefined, and the key disappears once the answer is written
 * as JSON.
 */
export const foodOption = (food: Food, view: View) => ({
  sys: { id: food.id },
  title: food.title[view.language],
  slug: food.slug,
  attributes: { allergenFree: food.allergenFree ?? [] },
  foodTypeCollection: {
    items: food.types.flatMap((id) => {
      // The id comes from the food, the name from the type; an unknown type gives no item rather
      // than one without a name.
      const type = foodTypeById.get(id)
      return type ? [{ sys: { id }, name: type.name[view.language] }] : []
    }),
  },
  featureImage: food.picture && contentPicture(food.picture, view),
})

/** The food that carries a series' allergen. */
const allergenFood = (food: Food, view: View) => {
  // Lifts the id out of sys to the top level; everything else stays as foodOption made it.
  const { sys, ...option } = foodOption(food, view)
  return { id: sys.id, ...option }
}

/** Most addresses are whole; one series keeps its own without a scheme. */
export const allergenImage = ({ allergenImage: path }: Serie, view: View) =>
  path.startsWith('//') ? protocolRelativeUrl({ path: path.slice(1) }, view) : pictureUrl({ path }, view)

export const serieRecord = (serie: Serie, view: View) => {
  // When the food of the series is not in the catalogue, the record goes out without the
  // allergenFood key.
  const food = foodById.get(serie.foodId)
  return {
    title: serie.title[view.language],
    allergen: serie.allergen,
    isRequired: serie.isRequired,
    allergenImage: allergenImage(serie, view),
    ...(food && { allergenFood: allergenFood(food, view) }),
  }
}

export const quoteOfTheDay = (view: View) => {
  const [id = ''] = pickOfTheDay(catalogue.quoteIds, view.now)
  // The map holds other kinds of entries besides quotes, so the type is checked before the quote's
  // fields are read; a missing or different entry gives null.
  const quote = embeddedById.get(id)
  if (quote?.type !== 'Quote') return null
  return {
    sys: { id },
    text: quote.text[view.language],
    authorName: quote.authorName,
    authorTitle: quote.authorTitle[view.language],
    authorAvatar: { url: pictureUrl(quote.avatar, view) },
  }
}

/** A free-text food goes by its own title. */
export const loggedTitle = ({ foodId, notes }: FoodLog, language: View['language']): string =>
  readCustomFood(notes).title ?? foodById.get(foodId)?.title[language] ?? ''

/** The one form in which every answer reports a logged food. */
export const loggedFood = (baby: Baby, log: FoodLog, view: View) => {
  // Undefined when the log's id is not in the catalogue. The record is still complete then: the
  // title comes from the notes or is empty, and categories and allergens are empty lists.
  const food = foodById.get(log.foodId)
  const title = loggedTitle(log, view.language)
  // Always in English, unlike the title, which follows the view.
  const categories = food ? typeNames(food, 'en').map((name) => ({ name })) : []
  // Title, favourite, categories and both ids appear at the top and again under item, so a change
  // to one has to be made in both places.
  return {
    babyId: baby.id,
    baby: { id: baby.id },
    food: { id: log.foodId },
    log: { id: log.id },
    title,
    favourite: log.favourite,
    categories,
    item: {
      id: log.foodId,
      babyId: baby.id,
      title,
      favourite: log.favourite,
      tryAgain: log.tryAgain,
      reactions: log.reactions,
      notes: log.notes,
      calendarKey: log.calendarKey,
      ts: log.ts,
      categories,
      attributes: { allergens: food?.allergenFree ?? [] },
    },
  }
}
