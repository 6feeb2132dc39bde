import type { RecipeList } from '@/core/rest'
import { recipesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'

const { getLists, editList } = recipesApi.endpoints

/** Answers whether the recipe is in the list. One that was just made may not be among the lists yet: it is empty. */
export async function addToList(recipeId: string, list: Pick<RecipeList, 'listId' | 'listTitle'>): Promise<boolean> {
  const babyId = selectActiveBabyId(store.getState())
  const lists = getLists.select(babyId)(store.getState()).data
  const recipeIds = lists?.find(({ listId }) => listId === list.listId)?.recipeIds ?? []
  if (recipeIds.includes(recipeId)) return true
  const change = { babyId, ...list, recipeIds: [...recipeIds, recipeId] }
  const { error } = await store.dispatch(editList.initiate(change))
  return !error
}
