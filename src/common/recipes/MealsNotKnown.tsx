import { AllergiesNotKnown, useBabyAllergies } from '@/common/babies'
import type { MealCards } from '@/content'
import { dataOf } from '@/core/rest'
import { translate } from '@/i18n'
import { RetryStrip } from '@/ui'

/** Stands above meals that may lack the mark of an allergy, because nobody can say what is in them. */
export function MealsNotKnown({ contents }: Pick<MealCards, 'contents'>) {
  const allergies = dataOf(useBabyAllergies())
  if (!allergies?.size) return null
  if (contents.state !== 'failed') return <AllergiesNotKnown allergies={contents} />
  return <RetryStrip text={translate('common.mealsNotKnown')} onRetry={contents.retry} />
}
