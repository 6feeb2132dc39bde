/*
 * Finds entries by id across the catalogue's maps and builds them in the shape of the schema.
 * entry tries one lookup after another and calls the builder of the first that knows the id;
 * entries, libraryCategory and serie use it to fill their references. The same function is handed
 * to GraphQL as context, for what texts embed.
 */
import {
  articleById,
  embeddedById,
  foodById,
  guideById,
  type LibraryCategory,
  libraryCategoryById,
  recipeById,
  recipeCategoryById,
  type Serie,
  topicById,
  videoById,
} from '../catalogue'
import type { View } from '../view'
import { collection, type Entry, found, type Store, sys } from './fields'
import { embeddedEntry, video } from './media'
import { guide, pageArticle, pageFood, pageRecipe, recipeCategory, topicComponent } from './pages'

type Lookup = { get(id: string): ((view: View) => Entry) | undefined }

/**
 * Ties a map to its builder and hides the record type, so different kinds fit in one list. The
 * record is built only once the returned function gets a view.
 */
const kind = <T>(records: ReadonlyMap<string, T>, build: (record: T, view: View) => Entry): Lookup => ({
  get: (id) => {
    const record = records.get(id)
    return record && ((view) => build(record, view))
  },
})

/** Every kind of entry that a text or a list of pages can hold. */
const KINDS: Lookup[] = [
  kind(embeddedById, embeddedEntry),
  kind(videoById, video),
  kind(foodById, pageFood),
  kind(recipeById, pageRecipe),
  kind(articleById, pageArticle),
  kind(guideById, guide),
  kind(topicById, topicComponent),
  kind(recipeCategoryById, recipeCategory),
]

export const entry: Store['entry'] = (id, view) => {
  // The order of KINDS decides if two maps should hold the same id.
  for (const records of KINDS) {
    const build = records.get(id)
    if (build) return build(view)
  }
  return undefined
}

/**
 * Entries are built before the collection is cut, so the total leaves out unknown ids.
 */
export const entries = (ids: readonly string[], view: View) =>
  collection(
    found(ids, (id) => entry(id, view)),
    (one) => one,
  )

/**
 * Looks the categories up at once but builds each only when the collection is called, so nested
 * subcategories are not followed all the way down in advance.
 */
export const libraryCategories = (ids: readonly string[], view: View) =>
  collection(
    found(ids, (id) => libraryCategoryById.get(id)),
    (category) => libraryCategory(category, view),
  )

const libraryCategory = (category: LibraryCategory, view: View): Entry => ({
  __typename: 'LibraryCategory',
  sys: sys(category.id, view),
  name: category.name[view.language],
  featuredPagesCollection: entries(category.featured, view),
  subcategoriesCollection: libraryCategories(category.subcategories, view),
  pagesCollection: entries(category.pages, view),
})

export const serie = (one: Serie, view: View): Entry => ({
  __typename: 'OrvantaSerie',
  sys: sys(one.id, view),
  title: one.title[view.language],
  allergen: one.allergen,
  allergenFood: entry(one.foodId, view),
})
