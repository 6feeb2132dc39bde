import { useEffect, useState } from 'react'
import { type Known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { RetryStrip } from '@/ui'
import { useBabyAllergies } from './useBabyAllergies'

/** A parent doesn't read a list faster than that. */
const SOON = 1000

interface StripProps {
  text: 'common.allergiesNotKnown' | 'common.allergiesStillLoading'
  onRetry?: () => unknown
}

function Strip({ text, onRetry }: StripProps) {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  useLanguage()
  return (
    <RetryStrip text={translate(text, { name: baby?.name || translate('common.emptyBabyName') })} onRetry={onRetry} />
  )
}

function Slow() {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SOON)
    return () => clearTimeout(timer)
  }, [])
  return isSlow ? <Strip text="common.allergiesStillLoading" /> : null
}

type AllergiesNotKnownProps = {
  /** Where more has to be known than what the baby is allergic to. */
  allergies?: Known<unknown>
}

/**
 * Stands above a food or a list whose marks can't be trusted: the baby's allergies couldn't be loaded, or let themselves
 * be waited for.
 */
export function AllergiesNotKnown({ allergies }: AllergiesNotKnownProps) {
  const own = useBabyAllergies()
  const answer = allergies ?? own
  if (answer.state === 'failed') return <Strip text="common.allergiesNotKnown" onRetry={answer.retry} />
  return answer.state === 'loading' ? <Slow /> : null
}
