import * as editorial from './editorial'
import * as food from './foods'
import * as recipe from './recipes'
import type { Catalogue } from './types'

export type * from './types'

export const catalogue: Catalogue = {
  foodTypes: food.foodTypes,
  foods: food.foods,
  recipeCategories: recipe.recipeCategories,
  recipes: recipe.recipes,
  series: recipe.series,
  skills: editorial.skills,
  chapters: editorial.chapters,
  articles: editorial.articles,
  guides: editorial.guides,
  topics: editorial.topics,
  library: editorial.library,
  embedded: [...food.foodEmbedded, ...recipe.recipeEmbedded, ...editorial.editorialEmbedded],
  videos: [...food.foodVideos, ...recipe.recipeVideos, ...editorial.editorialVideos],
  quoteIds: editorial.quoteIds,
  dailyTips: editorial.dailyTips,
  readinessArticles: editorial.readinessArticles,
  siteSettings: editorial.siteSettings,
  referralPage: editorial.referralPage,
  searchTab: editorial.searchTab,
}

const byId = <T extends { id: string }>(entries: T[]): ReadonlyMap<string, T> =>
  new Map(entries.map((entry) => [entry.id, entry]))

export const foodTypeById = byId(catalogue.foodTypes)
export const foodById = byId(catalogue.foods)
export const recipeCategoryById = byId(catalogue.recipeCategories)
export const recipeById = byId(catalogue.recipes)
export const serieById = byId(catalogue.series)
export const skillById = byId(catalogue.skills)
export const articleById = byId(catalogue.articles)
export const guideById = byId(catalogue.guides)
export const topicById = byId(catalogue.topics)
export const libraryCategoryById = byId(catalogue.library)
export const embeddedById = byId(catalogue.embedded)
export const videoById = byId(catalogue.videos)
