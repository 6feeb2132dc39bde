import { type Known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { RetryStrip } from '@/ui'

/**
 * Stands above a food or a list whose marks can't be trusted, because the baby's allergies couldn't be loaded. While
 * they are still on their way it draws nothing.
 */
export function AllergiesNotKnown({ allergies }: { allergies: Known<unknown> }) {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  useLanguage()
  if (allergies.state !== 'failed') return null
  const name = baby?.name || translate('common.emptyBabyName')
  return <RetryStrip text={translate('common.allergiesNotKnown', { name })} onRetry={allergies.retry} />
}
