import { wordsOf } from '@/common/path'
import { useReactions } from '@/common/reactions/answer'
import { toAllergenId } from '@/model/allergens'

/** What the baby has reacted to by now of all that a page celebrates, in words: the page may stand open for long. */
export function useSetback(praised: readonly string[]): string | undefined {
  const { answerFor } = useReactions()
  const allergens = [...new Set(praised.map(toAllergenId))]
  const answered = (status: 'suspected' | 'allergic') => ({
    status,
    allergens: allergens.filter((allergen) => answerFor([allergen]) === status),
  })
  const objection = [answered('suspected'), answered('allergic')].find(({ allergens }) => allergens.length > 0)
  return objection && wordsOf(objection)
}
