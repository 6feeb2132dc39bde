import { useEffect, useState } from 'react'
import { type Known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { RetryStrip } from '@/ui'
import { useBabyAllergies } from './useBabyAllergies'

/** A parent doesn't read a list faster than that. */
const SOON = 1000

const OF_ALLERGIES = { failed: 'common.allergiesNotKnown', loading: 'common.allergiesStillLoading' } as const
const OF_REACTIONS = { failed: 'common.reactionsNotKnown', loading: 'common.reactionsStillLoading' } as const

interface StripProps {
  text: (typeof OF_ALLERGIES | typeof OF_REACTIONS)['failed' | 'loading']
  onRetry?: () => unknown
}

function Strip({ text, onRetry }: StripProps) {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  useLanguage()
  return (
    <RetryStrip text={translate(text, { name: baby?.name || translate('common.emptyBabyName') })} onRetry={onRetry} />
  )
}

function Slow({ text }: StripProps) {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SOON)
    return () => clearTimeout(timer)
  }, [])
  return isSlow ? <Strip text={text} /> : null
}

type AllergiesNotKnownProps = {
  /** Where more has to be known than what the baby is allergic to. */
  allergies?: Known<unknown>
  /** Where the latest reactions matter: what was known before them goes on showing. */
  reactions?: Known<unknown>
}

/**
 * Stands above a food or a list whose marks can't be trusted: the baby's allergies couldn't be loaded, or let themselves
 * be waited for.
 */
export function AllergiesNotKnown({ allergies, reactions }: AllergiesNotKnownProps) {
  const own = useBabyAllergies()
  const answer = reactions ?? allergies ?? own
  const texts = reactions ? OF_REACTIONS : OF_ALLERGIES
  if (answer.state === 'failed') return <Strip text={texts.failed} onRetry={answer.retry} />
  return answer.state === 'loading' ? <Slow text={texts.loading} /> : null
}
