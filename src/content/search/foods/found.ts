import type { AppDispatch } from '@/core/store'
import type { Language } from '@/i18n'
import { type FoodCard, type FoodDocument, transformSearchResults } from '@/model/records'
import { keepFoodCards } from '../cards'
import type { FoodSearchAnswer } from '../clients/foodIndex'

/** The numbers are the index's own, from before anything is sorted out on the device. */
export type FoundFoods = { cards: FoodCard[]; found: number; page: number }

/** The foods as cards, also kept for whoever asks for one by its id. */
export function toCards(documents: FoodDocument[], language: Language, dispatch: AppDispatch): FoodCard[] {
  const cards = transformSearchResults(documents)
  dispatch(keepFoodCards({ language, cards }))
  return cards
}

export const toFoundFoods = (
  { hits, found, page }: FoodSearchAnswer,
  language: Language,
  dispatch: AppDispatch,
): FoundFoods => ({
  cards: toCards(
    hits.map(({ document }) => document),
    language,
    dispatch,
  ),
  found,
  page,
})
