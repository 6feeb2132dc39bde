import { useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'

/** What texts call the active baby, with a word for one without a name. */
export function useBabyName(): string {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  return baby?.name || translate('tastara.babyName')
}
