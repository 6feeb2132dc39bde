import { selectReactions } from '@/common/reactions/answer'
import { useAppSelector } from '@/core/store'
import { type Objection, objectionTo } from './clearAllergens'

/** What speaks at this moment against an allergen that an open sheet is about. It needs the same as `clearAllergens`. */
export const useObjection = (
  babyId: string,
  allergen: string | undefined,
  isAllergyConfirmed: boolean,
): Objection['status'] | undefined =>
  useAppSelector(
    (state) => allergen && objectionTo(babyId, [allergen], selectReactions(state, babyId), isAllergyConfirmed)?.status,
  ) || undefined
