import { useCallback, useEffect, useMemo } from 'react'
import { type Known, useGetAllRecipesQuery } from '@/core/rest'
import { store, useAppSelector } from '@/core/store'
import type { Language } from '@/i18n'
import { isContentKnown } from '@/model/allergens'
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
  const { data, currentData, error, refetch } = useAsked({ ids: wanted, locale }, { skip: areSeen })
  // What other answers held is stored as one of its own: after a restart without a connection there is no other.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useEffect(() => {
    const cards = wanted.flatMap((id) => seen[id] ?? [])
    if (areSeen && cards.length > 0) keep({ ids: wanted, locale }, cards)
  }, [wanted, locale, areSeen])
  const cards = useMemo((): CardsOfIds<Card> => {
    // One more is asked for together with all others, which keep their cards meanwhile.
    const loaded = new Map(data?.map((card) => [card.id, card]))
    return { cardOf: (id) => seen[id] ?? loaded.get(id), areAnswered: areSeen || currentData !== undefined }
  }, [seen, data, currentData, areSeen])
  return { cards, retry: error !== undefined && currentData === undefined ? refetch : undefined }
}

type OfIds = { ids: readonly string[]; locale: Language }

interface Asking<Card> {
  useAsked: (
    argument: OfIds,
    options: { skip: boolean },
  ) => { data?: Card[]; currentData?: Card[]; error?: unknown; refetch: () => PromiseLike<unknown> }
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

/**
 * Asked for all at once, and again by itself as long as that fails. Where the index doesn't say what is in a food, its page
 * is asked. The ids have to stay the same list.
 */
export function useFoodCards(ids: readonly string[]): CardsOfIds<FoodCard> {
  const { cards } = useCards(ids, useAppSelector(selectFoodCards), foods)
  const silent = useMemo(() => {
    const found = [...new Set(ids)].flatMap((id) => cards.cardOf(id) ?? [])
    return found.filter((card) => !isContentKnown(card)).sort((one, other) => one.id.localeCompare(other.id))
  }, [ids, cards])
  const { currentData: lists } = endpoints.allergenFreeOfPages.useQuery(
    { ids: silent.map(({ id }) => id) },
    { skip: silent.length === 0 },
  )
  return useMemo(() => {
    const told = new Map(
      silent.map((card) => [card.id, { ...card, attributes: { ...card.attributes, allergens: lists?.[card.id] } }]),
    )
    return {
      cardOf: (id) => told.get(id) ?? cards.cardOf(id),
      areAnswered: cards.areAnswered && (silent.length === 0 || lists !== undefined),
    }
  }, [cards, silent, lists])
}

const NONE_SEEN: Seen<RecipeCard> = {}

/** `contents` are known once every meal has a card that says what is in it, and failed where nobody knows. */
export type MealCards = CardsOfIds<RecipeCard> & { contents: Known<true> }

/**
 * The same for meals. What the index can't answer, the catalogue does: it is long, and not asked for before. For a baby who
 * reacts to something, a card has to say what is in the meal (`needsContents`).
 */
export function useRecipeCards(ids: readonly string[], needsContents: boolean): MealCards {
  // Whoever asks for no meal isn't drawn again with every search.
  const seen = useAppSelector((state) => (ids.length > 0 ? selectRecipeCards(state) : NONE_SEEN))
  const { cards, retry } = useCards(ids, seen, recipes)
  const tells = useCallback(
    (card: RecipeCard | undefined) => Boolean(needsContents ? card?.allergens : card),
    [needsContents],
  )
  const isIndexDone = cards.areAnswered || retry !== undefined
  const isCatalogueNeeded = isIndexDone && ids.some((id) => !tells(cards.cardOf(id)))
  const { currentData, error, refetch } = useGetAllRecipesQuery(undefined, { skip: !isCatalogueNeeded })
  return useMemo(() => {
    const listed = new Map(currentData?.recipes.map((recipe) => [recipe.id, recipe]))
    const cardOf = (id: string) => {
      const card = cards.cardOf(id)
      return tells(card) ? card : (listed.get(id) ?? card)
    }
    const isCatalogueDone = !isCatalogueNeeded || currentData !== undefined || error !== undefined
    return {
      cardOf,
      areAnswered: cards.areAnswered && isCatalogueDone,
      contents: ids.every((id) => tells(cardOf(id)))
        ? { state: 'known', data: true }
        : isIndexDone && isCatalogueDone
          ? { state: 'failed', retry: () => Promise.all([retry?.(), refetch()]) }
          : { state: 'loading' },
    }
  }, [cards, ids, tells, isIndexDone, isCatalogueNeeded, currentData, error, retry, refetch])
}
