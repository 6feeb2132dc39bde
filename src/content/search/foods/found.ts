import type { AppDispatch } from '@/core/store'
import type { Language } from '@/i18n'
import { type FoodCard, type FoodDocument, transformSearchResults } from '@/model/records'
import { keepFoodCards } from '../cards'

/** The foods as cards, also kept for whoever asks for one by its id. */
export function toCards(documents: FoodDocument[], language: Language, dispatch: AppDispatch): FoodCard[] {
  const cards = transformSearchResults(documents)
  dispatch(keepFoodCards({ language, cards }))
  return cards
}
