import { recipesApi } from '@/core/rest'
import { store } from '@/core/store'

/** Answers whether the recipe is in the list. */
export async function addToList(babyId: string, recipeId: string, listId: string): Promise<boolean> {
  const { error } = await store.dispatch(recipesApi.endpoints.editList.initiate({ babyId, listId, add: [recipeId] }))
  return !error
}
