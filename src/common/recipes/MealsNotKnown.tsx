import { BabyNotKnown } from '@/common/babies'
import { useAvoided } from '@/common/reactions/answer/useAvoided'
import type { MealCards } from '@/content'

/** Stands above meals of which some lack a mark or are left out, because nobody can say what is in them. */
export const MealsNotKnown = ({ contents }: Pick<MealCards, 'contents'>) =>
  useAvoided().size > 0 ? <BabyNotKnown what="meals" answer={contents} /> : null
