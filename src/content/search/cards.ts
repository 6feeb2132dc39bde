import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Language } from '@/i18n'
import type { FoodCard, RecipeCard } from '@/model/records'
import { type LanguageState, searchLanguage } from './language'

type Seen<Card> = Record<Language, Record<string, Card>>
type CardsById = { foods: Seen<FoodCard>; recipes: Seen<RecipeCard> }

const initialState: CardsById = { foods: { en: {}, es: {} }, recipes: { en: {}, es: {} } }

const keep = <Card extends { id: string }>(
  seen: Seen<Card>,
  { language, cards }: { language: Language; cards: Card[] },
) => {
  for (const card of cards) seen[language][card.id] = card
}

/** Every food and recipe that an answer held, so that logs find their titles and pictures after any later search. */
const cardsById = createSlice({
  name: 'cardsById',
  initialState,
  reducers: {
    keepFoodCards: ({ foods }, { payload }: PayloadAction<{ language: Language; cards: FoodCard[] }>) =>
      keep(foods, payload),
    keepRecipeCards: ({ recipes }, { payload }: PayloadAction<{ language: Language; cards: RecipeCard[] }>) =>
      keep(recipes, payload),
  },
})

export const cardsByIdReducer = cardsById.reducer
export const { keepFoodCards, keepRecipeCards } = cardsById.actions

export type CardsState = LanguageState & { cardsById: CardsById }

/** The foods seen so far by their ids, in the language in force. */
export const selectFoodCards = (state: CardsState) => state.cardsById.foods[searchLanguage(state)]
export const selectRecipeCards = (state: CardsState) => state.cardsById.recipes[searchLanguage(state)]

export const selectFoodCard = (id: string) => (state: CardsState) => selectFoodCards(state)[id]
export const selectRecipeCard = (id: string) => (state: CardsState) => selectRecipeCards(state)[id]

/** Adds cards behind a list. One that is there already keeps its place and is renewed. */
export const withCards = <Card extends { id: string }>(list: readonly Card[], cards: readonly Card[]): Card[] => [
  ...new Map([...list, ...cards].map((card) => [card.id, card])).values(),
]
