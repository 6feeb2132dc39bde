import { useCallback, useSyncExternalStore } from 'react'
import { askAllergenFree, untilAnswered } from '@/core/rest'
import { type AllergenFree, allergenFree, type FoodToJudge, isContentKnown } from '@/model/allergens'
import { isOwnFood } from '@/model/foods'
import { watched } from '@/platform/watched'

export type FoodToMark = FoodToJudge & { id: string }

/** A food with what is known of it; nothing until its page has answered. */
export type ContentOf = <Food extends FoodToMark>(food: Food) => Food | undefined

/** What pages have told of foods that came without it. */
const told = watched<ReadonlyMap<string, AllergenFree>>(new Map())
const asked = new Set<string>()

function ask(id: string) {
  if (asked.has(id)) return
  asked.add(id)
  untilAnswered(
    () => askAllergenFree(id),
    (list = allergenFree([])) => told.set(new Map(told.get()).set(id, list)),
  )
}

/** Lists and old records lack what is in some foods. The page of such a food is asked once somebody looks at it. */
export function useFoodContents(): ContentOf {
  const lists = useSyncExternalStore(told.subscribe, told.get)
  return useCallback(
    (food) => {
      if (isContentKnown(food) || isOwnFood(food)) return food
      const allergens = lists.get(food.id)
      if (allergens) return { ...food, attributes: { ...food.attributes, allergens } }
      // Not amid the drawing.
      void Promise.resolve().then(() => ask(food.id))
      return undefined
    },
    [lists],
  )
}
