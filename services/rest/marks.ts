/*
 * Keeps four lists of ids on the baby, favourites and things for later, for foods and for recipes
 * alike. A write looks the id up in the catalogue before it touches a list, then replaces the
 * whole list with the one that marked or unmarked returns. The readings answer in different
 * shapes, from bare ids to full food documents, so a change to one route's shape does not carry
 * over to the others.
 */
import { z } from 'zod'
import { foodById, recipeById } from '../catalogue'
import { foodDocument } from '../food-index/documents'
import { anyBody, lookUp, type Routes } from './routes'

const FoodBody = z.object({ foodId: z.string() })
const RecipeBody = z.object({ recipeId: z.string() })

/** Added at the end; what is marked already keeps its place. */
const marked = (ids: string[], id: string) => (ids.includes(id) ? ids : [...ids, id])
/**
 * An id that is not in the list leaves the content as it was, so removing twice does no harm.
 */
const unmarked = (ids: string[], id: string) => ids.filter((one) => one !== id)

/** Favourites and what is to be tried later, of foods and of recipes. */
export const marks = ({ forBaby }: Routes) => {
  forBaby.get('/v2/recipes/:babyId/favourites', ({ baby }) => baby.favouriteRecipes.map((id) => ({ S: id })))
  forBaby.write('POST', '/v2/recipes/:babyId/favourites', RecipeBody, ({ baby, body }) => {
    const { id } = lookUp(recipeById, 'recipe', body.recipeId)
    baby.favouriteRecipes = marked(baby.favouriteRecipes, id)
  })
  forBaby.write('DELETE', '/v2/recipes/:babyId/favourites', RecipeBody, ({ baby, body }) => {
    baby.favouriteRecipes = unmarked(baby.favouriteRecipes, lookUp(recipeById, 'recipe', body.recipeId).id)
  })

  forBaby.get('/v3/babies/:babyId/recipe-bookmarks', ({ baby }) => ({ recipeIds: baby.laterRecipes }))
  forBaby.write(
    'POST',
    '/v3/babies/:babyId/recipe-bookmark/:recipeId',
    z.object({ isBookmark: z.boolean() }),
    ({ baby, params, body: { isBookmark } }) => {
      const { id } = lookUp(recipeById, 'recipe', params.recipeId)
      // Both helpers take the same arguments, so the flag merely picks one. Sending the same flag
      // again changes nothing.
      baby.laterRecipes = (isBookmark ? marked : unmarked)(baby.laterRecipes, id)
    },
  )

  forBaby.get('/v2/babies/:babyId/favourites', ({ baby, query, view }) => {
    // An id that the catalogue does not hold yields an empty list here and drops out of the
    // answer, but stays stored on the baby.
    const foods = baby.favouriteFoods.flatMap((id) => foodById.get(id) ?? [])
    // Query values are text, so only the exact word 'true' asks for the full documents.
    if (query.includeAlgoliaData === 'true') return { foods: foods.map((food) => foodDocument(food, view)) }
    return { foods: foods.map(({ id }) => ({ foodId: id, isFavourite: true, babyId: baby.id })) }
  })
  forBaby.write('POST', '/v2/babies/:babyId/favourites', FoodBody, ({ baby, body }) => {
    baby.favouriteFoods = marked(baby.favouriteFoods, lookUp(foodById, 'food', body.foodId).id)
  })
  forBaby.write('DELETE', '/v2/babies/:babyId/favourites', FoodBody, ({ baby, body }) => {
    baby.favouriteFoods = unmarked(baby.favouriteFoods, lookUp(foodById, 'food', body.foodId).id)
  })

  forBaby.get('/babies/:babyId/bookmarks', ({ baby }) => baby.laterFoods)
  forBaby.write('POST', '/babies/:babyId/bookmarks', FoodBody, ({ baby, body }) => {
    baby.laterFoods = marked(baby.laterFoods, lookUp(foodById, 'food', body.foodId).id)
  })
  // The food is named in the address here, so nothing is read from the body.
  forBaby.write('DELETE', '/babies/:babyId/bookmarks/:foodId', anyBody, ({ baby, params }) => {
    baby.laterFoods = unmarked(baby.laterFoods, lookUp(foodById, 'food', params.foodId).id)
  })
}
