import { useCallback, useMemo } from 'react'
import { useAvoided } from '@/common/reactions/answer/useAvoided'
import { type MealCards, useRecipeCards } from '@/content'
import type { MealToJudge } from '@/model/allergens'

type Meal = MealToJudge & ({ id: string } | { sys: { id: string } })

/** Adds the allergens that a meal came without. */
export type Fill = <Filled extends Meal>(meal: Filled) => Filled

const idOf = (meal: Meal) => ('sys' in meal ? meal.sys.id : meal.id)

/** The cards of meals. For a baby who avoids something they also have to say what is in them. */
export const useMealCards = (ids: readonly string[]): MealCards => useRecipeCards(ids, useAvoided().size > 0)

/**
 * For meals that come without their allergens: `fill` adds those that their cards tell. Nothing is asked for a baby who
 * avoids nothing. The meals have to stay the same list.
 */
export function useMealContents(meals: readonly Meal[]) {
  const isNeeded = useAvoided().size > 0
  const ids = useMemo(() => (isNeeded ? meals.filter(({ allergens }) => !allergens).map(idOf) : []), [isNeeded, meals])
  const { cardOf, contents } = useMealCards(ids)
  const fill: Fill = useCallback(
    (meal) => (meal.allergens ? meal : { ...meal, allergens: cardOf(idOf(meal))?.allergens }),
    [cardOf],
  )
  return { fill, contents }
}
