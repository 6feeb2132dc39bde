import { type Known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { RetryStrip } from '@/ui'

function AllergiesFailed({ retry }: { retry: () => void }) {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  useLanguage()
  const name = baby?.name || translate('common.emptyBabyName')
  return <RetryStrip text={translate('common.allergiesNotKnown', { name })} onRetry={retry} />
}

/**
 * Stands above a food or a list whose marks can't be trusted, because the baby's allergies couldn't be loaded. While
 * they are still on their way it draws nothing.
 */
export const AllergiesNotKnown = ({ allergies }: { allergies: Known<unknown> }) =>
  allergies.state === 'failed' ? <AllergiesFailed retry={allergies.retry} /> : null
