/*
 * Turns the recipes of the proposed active skills into shopping items, each recipe once and
 * without those already on the baby's list.
 */
import { useMemo } from 'react'
import { useProposed } from '@/common/path/useProposed'
import { useGetCurrentSkillsQuery, useGetShoppingListQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { getImageUrl } from '@/model/records'
import type { ShoppingListSelectedItem } from '@/model/shopping'

/** The meals of the skills that the baby is learning, without what is avoided and those that are on the list. */
export function useRecommendedMeals() {
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: skills } = useGetCurrentSkillsQuery({ babyId })
  const { currentData: list } = useGetShoppingListQuery({ babyId })
  const { proposed, contents } = useProposed(skills)
  const meals = useMemo((): ShoppingListSelectedItem[] => {
    // Before the list has loaded this set is empty, so no meal is held back yet.
    const listed = new Set(list?.lineShoppingList?.map(({ mealId }) => mealId))
    // Keyed by id, so a recipe that belongs to two skills is proposed once, at the place where it
    // first came up.
    const recipes = new Map(
      proposed?.activeSkills.flatMap((skill) => skill.recipes).map((recipe) => [recipe.sys.id, recipe]),
    )
    return [...recipes.values()]
      .filter(({ sys }) => !listed.has(sys.id))
      .map(({ sys: { id }, title, featureImage, allergens }) => {
        // Without a usable address the image key is left out altogether, instead of holding an
        // empty size.
        const md = getImageUrl(featureImage?.image?.url, '?w=800&h=580')
        return { id, title, type: 'recipe', allergens, ...(md && { image: { sizes: { md } } }) }
      })
  }, [proposed, list])
  return { meals, contents }
}
