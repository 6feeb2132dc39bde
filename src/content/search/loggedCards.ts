import { useEffect, useMemo } from 'react'
import { store, useAppSelector } from '@/core/store'
import type { Language } from '@/i18n'
import type { FoodCard, RecipeCard } from '@/model/records'
import { cachedSearchApi } from './cache'
import { selectFoodCards, selectRecipeCards } from './cards'
import { searchLanguage } from './language'

const { endpoints, util } = cachedSearchApi

/** What is known of foods or recipes that are known only by their ids, such as logged ones. */
export type CardsOfIds<Card> = {
  /** Nothing as long as it isn't loaded, and for what was withdrawn since. */
  cardOf: (id: string) => Card | undefined
  /** Whether what has no card won't get one. */
  areAnswered: boolean
}

type Seen<Card> = Record<string, Card>

function useCards<Card extends { id: string }>(
  ids: readonly string[],
  seen: Seen<Card>,
  { useAsked, keep }: Asking<Card>,
) {
  const locale = useAppSelector(searchLanguage)
  const wanted = useMemo(() => [...new Set(ids)].sort(), [ids])
  const areSeen = wanted.every((id) => seen[id])
  const { currentData } = useAsked({ ids: wanted, locale }, { skip: areSeen })
  // What other answers held is stored as one of its own: after a restart without a connection there is no other.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useEffect(() => {
    const cards = wanted.flatMap((id) => seen[id] ?? [])
    if (areSeen && cards.length > 0) keep({ ids: wanted, locale }, cards)
  }, [wanted, locale, areSeen])
  return useMemo((): CardsOfIds<Card> => {
    const loaded = new Map(currentData?.map((card) => [card.id, card]))
    return { cardOf: (id) => seen[id] ?? loaded.get(id), areAnswered: areSeen || currentData !== undefined }
  }, [seen, currentData, areSeen])
}

type OfIds = { ids: readonly string[]; locale: Language }

interface Asking<Card> {
  useAsked: (argument: OfIds, options: { skip: boolean }) => { currentData?: Card[] }
  keep: (argument: OfIds, cards: Card[]) => void
}

const foods: Asking<FoodCard> = {
  useAsked: endpoints.foodsByIds.useQuery,
  keep: (argument, cards) => {
    if (endpoints.foodsByIds.select(argument)(store.getState()).data) return
    void store.dispatch(util.upsertQueryData('foodsByIds', argument, cards))
  },
}

const recipes: Asking<RecipeCard> = {
  useAsked: endpoints.recipesByIds.useQuery,
  keep: (argument, cards) => {
    if (endpoints.recipesByIds.select(argument)(store.getState()).data) return
    void store.dispatch(util.upsertQueryData('recipesByIds', argument, cards))
  },
}

/** Asked for all at once, and again by itself as long as that fails. The ids have to stay the same list. */
export const useFoodCards = (ids: readonly string[]): CardsOfIds<FoodCard> =>
  useCards(ids, useAppSelector(selectFoodCards), foods)

export const useRecipeCards = (ids: readonly string[]): CardsOfIds<RecipeCard> =>
  useCards(ids, useAppSelector(selectRecipeCards), recipes)
