import { useCallback } from 'react'
import { useReactions } from '@/common/reactions/answer'

/**
 * The green mark says that something was tried and did no harm. What contains an allergen that the baby may react to
 * doesn't bear it, nor does any allergen as long as nobody can tell.
 */
export function useWentWell() {
  const { answerFor } = useReactions()
  return useCallback(
    (allergens: readonly string[] | undefined) => allergens?.length === 0 || answerFor(allergens) === 'fine',
    [answerFor],
  )
}
