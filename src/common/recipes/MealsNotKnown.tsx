import { AllergiesNotKnown } from '@/common/babies'
import { useAvoided } from '@/common/reactions/answer/useAvoided'
import type { MealCards } from '@/content'
import { translate } from '@/i18n'
import { RetryStrip } from '@/ui'

/** Stands above meals of which some lack a mark or are left out, because nobody can say what is in them. */
export function MealsNotKnown({ contents }: Pick<MealCards, 'contents'>) {
  if (useAvoided().size === 0) return null
  if (contents.state !== 'failed') return <AllergiesNotKnown allergies={contents} />
  return <RetryStrip text={translate('common.mealsNotKnown')} onRetry={contents.retry} />
}
