import { useMemo } from 'react'
import { useAppSelector } from '@/core/store'
import type { Language } from '@/i18n'
import type { FoodCard, RecipeCard } from '@/model/records'
import { cachedSearchApi } from './cache'
import { selectFoodCards, selectRecipeCards } from './cards'
import { searchLanguage } from './language'

const { foodsByIds, recipesByIds } = cachedSearchApi.endpoints

/** What is known of foods or recipes that are known only by their ids, such as logged ones. */
export type CardsOfIds<Card> = {
  /** Nothing as long as it isn't loaded, and for what was withdrawn since. */
  cardOf: (id: string) => Card | undefined
  /** Whether what has no card won't get one. */
  areAnswered: boolean
}

type Seen<Card> = Record<string, Card>

function useCards<Card extends { id: string }>(ids: readonly string[], seen: Seen<Card>, useAsked: Ask<Card>) {
  const locale = useAppSelector(searchLanguage)
  const wanted = useMemo(() => [...new Set(ids)].sort(), [ids])
  const areSeen = wanted.every((id) => seen[id])
  const { currentData } = useAsked({ ids: wanted, locale }, { skip: areSeen })
  return useMemo((): CardsOfIds<Card> => {
    const loaded = new Map(currentData?.map((card) => [card.id, card]))
    return { cardOf: (id) => seen[id] ?? loaded.get(id), areAnswered: areSeen || currentData !== undefined }
  }, [seen, currentData, areSeen])
}

type Ask<Card> = (
  argument: { ids: readonly string[]; locale: Language },
  options: { skip: boolean },
) => { currentData?: Card[] }

/** Asked for all at once, and again by itself as long as that fails. The ids have to stay the same list. */
export const useFoodCards = (ids: readonly string[]): CardsOfIds<FoodCard> =>
  useCards(ids, useAppSelector(selectFoodCards), foodsByIds.useQuery)

export const useRecipeCards = (ids: readonly string[]): CardsOfIds<RecipeCard> =>
  useCards(ids, useAppSelector(selectRecipeCards), recipesByIds.useQuery)
