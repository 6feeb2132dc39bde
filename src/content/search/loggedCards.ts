import { useEffect, useMemo } from 'react'
import { type Known, useGetAllRecipesQuery } from '@/core/rest'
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
  const { currentData, error, refetch } = useAsked({ ids: wanted, locale }, { skip: areSeen })
  // What other answers held is stored as one of its own: after a restart without a connection there is no other.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useEffect(() => {
    const cards = wanted.flatMap((id) => seen[id] ?? [])
    if (areSeen && cards.length > 0) keep({ ids: wanted, locale }, cards)
  }, [wanted, locale, areSeen])
  const cards = useMemo((): CardsOfIds<Card> => {
    const loaded = new Map(currentData?.map((card) => [card.id, card]))
    return { cardOf: (id) => seen[id] ?? loaded.get(id), areAnswered: areSeen || currentData !== undefined }
  }, [seen, currentData, areSeen])
  return { cards, retry: error !== undefined && currentData === undefined ? refetch : undefined }
}

type OfIds = { ids: readonly string[]; locale: Language }

interface Asking<Card> {
  useAsked: (
    argument: OfIds,
    options: { skip: boolean },
  ) => { currentData?: Card[]; error?: unknown; refetch: () => PromiseLike<unknown> }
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
  useCards(ids, useAppSelector(selectFoodCards), foods).cards

/** `contents` are known once every meal has a card, which says what is in it, and failed where nobody knows one. */
export type MealCards = CardsOfIds<RecipeCard> & { contents: Known<true> }

/** The same for meals. What the index can't answer, the catalogue does: it is long, and not asked for before. */
export function useRecipeCards(ids: readonly string[]): MealCards {
  const { cards, retry } = useCards(ids, useAppSelector(selectRecipeCards), recipes)
  const isIndexDone = cards.areAnswered || retry !== undefined
  const isCatalogueNeeded = isIndexDone && ids.some((id) => !cards.cardOf(id))
  const { currentData, error, refetch } = useGetAllRecipesQuery(undefined, { skip: !isCatalogueNeeded })
  return useMemo(() => {
    const listed = new Map(currentData?.recipes.map((recipe) => [recipe.id, recipe]))
    const cardOf = (id: string) => cards.cardOf(id) ?? listed.get(id)
    const isCatalogueDone = !isCatalogueNeeded || currentData !== undefined || error !== undefined
    return {
      cardOf,
      areAnswered: cards.areAnswered && isCatalogueDone,
      contents: ids.every(cardOf)
        ? { state: 'known', data: true }
        : isIndexDone && isCatalogueDone
          ? { state: 'failed', retry: () => Promise.all([retry?.(), refetch()]) }
          : { state: 'loading' },
    }
  }, [cards, ids, isIndexDone, isCatalogueNeeded, currentData, error, retry, refetch])
}
