import { type RecipeList, recipesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'

/** Answers whether the recipe is in the list. */
export async function addToList(recipeId: string, { listId }: Pick<RecipeList, 'listId'>): Promise<boolean> {
  const babyId = selectActiveBabyId(store.getState())
  const { error } = await store.dispatch(recipesApi.endpoints.editList.initiate({ babyId, listId, add: [recipeId] }))
  return !error
}
