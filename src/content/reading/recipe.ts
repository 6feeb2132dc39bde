import { transformRecipe } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import { contentClient } from './client'
import { setCorrectLocaleString } from './locale'

/** A recipe's whole page. Rejects when the content store doesn't hold it. */
export async function apiGetRecipeByIdAWS(id: string, language: Maybe<string>) {
  const locale = setCorrectLocaleString(language)
  const answer = await contentClient.query((documents) => documents.QUERY_RECIPE_BY_ID, { id, locale })
  if (!answer?.pageRecipe) throw new Error(`There is no recipe ${id}`)
  return { data: transformRecipe(answer.pageRecipe, language) }
}
