import type { FoodCard } from '@/model/records'

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()

const wordsOf = (text: string) => plain(text).split(/[^\p{L}\p{N}]+/u)

/** The foods in whose titles every word of the term begins a word: the list may hold what another search found. */
export function suggestionsFor(term: string, foods: readonly FoodCard[]): FoodCard[] {
  const words = wordsOf(term).filter(Boolean)
  return foods.filter(({ title }) => {
    const titleWords = wordsOf(title)
    return words.every((word) => titleWords.some((titleWord) => titleWord.startsWith(word)))
  })
}
