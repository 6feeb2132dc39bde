import { answerOnly, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'

/** What texts call a baby, the active one unless another is named, with a word for one without a name. */
export function useBabyName(babyId?: string): string {
  const active = useAppSelector(selectActiveBabyId)
  const { currentData: baby } = useGetBabyQuery(babyId ?? active, answerOnly())
  return baby?.name || translate('tastara.babyName')
}
