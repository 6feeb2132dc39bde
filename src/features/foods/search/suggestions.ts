import type { FoodCard } from '@/model/records'
import { plainText } from '@/model/texts'

const wordsOf = (text: string) => plainText(text).split(/[^\p{L}\p{N}]+/u)

/** Of what another search found, the foods in whose titles every word of the term begins a word. */
export function suggestionsFor(term: string, foods: readonly FoodCard[]): FoodCard[] {
  const words = wordsOf(term).filter(Boolean)
  return foods.filter(({ title }) => {
    const titleWords = wordsOf(title)
    return words.every((word) => titleWords.some((titleWord) => titleWord.startsWith(word)))
  })
}
