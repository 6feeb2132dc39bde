import { useCallback, useMemo } from 'react'
import { useMealContents } from '@/common/recipes'
import { apiGetRecipeByIdAWS, selectRecipeCard } from '@/content'
import type { RecipeDetailsParams } from '@/core/navigation'
import { dataOf, useAnswer, useGetAllRecipesQuery } from '@/core/rest'
import { selectedLanguageSelector, useAppSelector } from '@/core/store'
import { allergensOfMeal, listOfFoods } from '@/model/allergens'

/** The recipe on show: what its opener, the catalogue and earlier searches know of it, until its page has arrived. */
export function useRecipe(opened: RecipeDetailsParams) {
  const { id } = opened
  const language = useAppSelector(selectedLanguageSelector)
  const answer = useAnswer(useCallback(async () => (await apiGetRecipeByIdAWS(id, language)).data, [id, language]))
  const seen = useAppSelector(selectRecipeCard(id))
  const { entry } = useGetAllRecipesQuery(undefined, {
    selectFromResult: ({ currentData }) => ({ entry: currentData?.recipes.find((recipe) => recipe.id === id) }),
  })
  const page = dataOf(answer)
  const card = entry ?? seen
  const title = opened.title || card?.title || ''
  const pictures = [opened.image, card?.image, page?.recipeDetails.image].map((image) => image?.sizes)

  const content = page?.recipeContent
  const allergens = useMemo(
    () => allergensOfMeal(content, entry, seen) ?? listOfFoods(content?.foodsInRecipeCollection),
    [content, entry, seen],
  )
  const { contents } = useMealContents(useMemo(() => (content && !allergens ? [{ id }] : []), [content, allergens, id]))

  return {
    id,
    /** Empty as long as only the page itself knows it. */
    title,
    shownTitle: title || page?.recipeDetails.title || '',
    picture: pictures.find((sizes) => sizes?.xl || sizes?.lg),
    /** Known from the card already, so that a warning never comes late. */
    allergens,
    contents,
    isOlderPath: Boolean(opened.isOrvanta || entry?.isOrvanta),
    weekId: opened.fromMealPlan || entry?.fromMealPlan ? opened.weekId || entry?.weekId : undefined,
    answer,
    content,
  }
}

export type Recipe = ReturnType<typeof useRecipe>
