/*
 * Serves the recipe catalogue to accounts and keeps each baby's own lists of recipes. The
 * catalogue calls only turn entries into cards, while the list calls read or change recipeLists on
 * the baby. Lists hold recipe ids, which are checked against the catalogue before they are stored.
 */
import { z } from 'zod'
import { catalogue, recipeById } from '../catalogue'
import { recipeCard } from '../content-index/documents'
import type { Baby } from '../state/types'
import { anyBody, lookUp, notFound, type Routes } from './routes'

/**
 * Because recipeIds defaults to an empty array, a PUT that leaves it out empties the list.
 */
const ListBody = z.object({ listTitle: z.string(), recipeIds: z.array(z.string()).default([]) })

/**
 * Returns the entry itself, not a copy: PUT changes it in place and DELETE finds it again by
 * identity.
 */
const findList = (baby: Baby, id: string) => {
  const list = baby.recipeLists.find(({ listId }) => listId === id)
  if (!list) throw notFound('list', id)
  return list
}

export const recipes = ({ forAccount, forBaby }: Routes) => {
  forAccount.get('/v2/recipes/all', ({ view }) => ({
    recipes: catalogue.recipes.map((recipe) => recipeCard(recipe, view)),
  }))

  forAccount.get('/v2/recipes/ideas', ({ view }) => {
    // Cards are made once per recipe and shared, since a recipe can stand in several categories.
    const cards = catalogue.recipes.map((recipe) => ({ categories: recipe.categories, card: recipeCard(recipe, view) }))
    return {
      recipes: catalogue.recipeCategories.map(({ id, name }) => ({
        id,
        name: name[view.language],
        recipesList: cards.flatMap(({ categories, card }) => (categories.includes(id) ? card : [])),
      })),
    }
  })

  // Values are wrapped by type, S for one string and SS for several; a list without recipes has no
  // recipeIds key at all.
  forBaby.get('/v2/recipes/:babyId/lists', ({ baby }) =>
    baby.recipeLists.map(({ listId, listTitle, recipeIds }) => ({
      babyId: { S: baby.id },
      listId: { S: listId },
      listTitle: { S: listTitle },
      ...(recipeIds.length > 0 && { recipeIds: { SS: recipeIds } }),
    })),
  )

  forBaby.write('POST', '/v2/recipes/:babyId/lists', ListBody, ({ baby, body, newId }) => {
    // One unknown id refuses the whole list with 404 before anything is pushed.
    for (const id of body.recipeIds) lookUp(recipeById, 'recipe', id)
    const list = { listId: newId('list'), ...body }
    baby.recipeLists.push(list)
    return list
  })

  forBaby.write('PUT', '/v2/recipes/:babyId/lists/:listId', ListBody, ({ baby, params, body }) => {
    // The recipes are checked before the list, so a call with both ids unknown is told about the
    // recipe.
    for (const id of body.recipeIds) lookUp(recipeById, 'recipe', id)
    Object.assign(findList(baby, params.listId), body)
  })

  forBaby.write('DELETE', '/v2/recipes/:babyId/lists/:listId', anyBody, ({ baby, params }) => {
    // Looking the list up first turns an unknown id into a 404 instead of a deletion that does
    // nothing.
    const list = findList(baby, params.listId)
    baby.recipeLists = baby.recipeLists.filter((one) => one !== list)
  })
}
