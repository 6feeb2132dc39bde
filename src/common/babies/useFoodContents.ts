import { useCallback, useEffect, useState, useSyncExternalStore } from 'react'
import { askAllergenFree, untilAnswered } from '@/core/rest'
import { type AllergenFree, allergenFree, type FoodToJudge, isContentKnown } from '@/model/allergens'
import { isOwnFood } from '@/model/foods'
import { watched } from '@/platform/watched'

export type FoodToMark = FoodToJudge & { id: string }

/** A food with what is known of it; nothing until its page has answered. */
export type ContentOf = <Food extends FoodToMark>(food: Food) => Food | undefined

/** What pages have told of foods that came without it. */
const told = watched<ReadonlyMap<string, AllergenFree>>(new Map())
/** The pages that are asked, by the food's id: for whom, and how to stop. */
const asked = new Map<string, { lookers: Set<object>; stop: () => void }>()

function ask(id: string, looker: object) {
  if (told.get().has(id)) return
  let page = asked.get(id)
  if (!page) {
    const stop = untilAnswered(
      () => askAllergenFree(id),
      (list = allergenFree([])) => told.set(new Map(told.get()).set(id, list)),
    )
    page = { lookers: new Set(), stop }
    asked.set(id, page)
  }
  page.lookers.add(looker)
}

function leave(looker: object) {
  for (const [id, { lookers, stop }] of asked) {
    if (!lookers.delete(looker) || lookers.size > 0) continue
    stop()
    asked.delete(id)
  }
}

/** Lists and old records lack what is in some foods. The page of such a food is asked once somebody looks at it. */
export function useFoodContents(): ContentOf {
  const lists = useSyncExternalStore(told.subscribe, told.get)
  const [looker] = useState(() => ({}))
  useEffect(() => () => leave(looker), [looker])
  return useCallback(
    (food) => {
      if (isContentKnown(food) || isOwnFood(food)) return food
      const allergens = lists.get(food.id)
      if (allergens) return { ...food, attributes: { ...food.attributes, allergens } }
      // Not amid the drawing.
      void Promise.resolve().then(() => ask(food.id, looker))
      return undefined
    },
    [lists, looker],
  )
}
