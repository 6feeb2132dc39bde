import { useEffect, useState } from 'react'
import { type Known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { RetryStrip } from '@/ui'
import { useBabyAllergies } from './useBabyAllergies'

/** A parent doesn't read a list faster than that. */
const SOON = 1000

const TEXTS = {
  allergies: { failed: 'common.allergiesNotKnown', loading: 'common.allergiesStillLoading' },
  reactions: { failed: 'common.reactionsNotKnown', loading: 'common.reactionsStillLoading' },
  meals: { failed: 'common.mealsNotKnown', loading: 'common.mealsStillLoading' },
} as const

interface StripProps {
  text: (typeof TEXTS)[keyof typeof TEXTS]['failed' | 'loading']
  onRetry?: () => unknown
}

function Strip({ text, onRetry }: StripProps) {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  useLanguage()
  return (
    <RetryStrip text={translate(text, { name: baby?.name || translate('common.emptyBabyName') })} onRetry={onRetry} />
  )
}

function Slow({ text, patience }: StripProps & { patience: number }) {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), patience)
    return () => clearTimeout(timer)
  }, [patience])
  return isSlow ? <Strip text={text} /> : null
}

interface BabyNotKnownProps {
  what: keyof typeof TEXTS
  answer: Known<unknown>
  /** How long it may load before the page gives way to a word about it. */
  patience?: number
}

/** Says that something of the baby couldn't be loaded, or lets itself be waited for; nothing once it is known. */
export function BabyNotKnown({ what, answer, patience = SOON }: BabyNotKnownProps) {
  if (answer.state === 'failed') return <Strip text={TEXTS[what].failed} onRetry={answer.retry} />
  return answer.state === 'loading' ? <Slow text={TEXTS[what].loading} patience={patience} /> : null
}

/** Stands above a food or a list whose marks can't be trusted without the baby's allergies. */
export const AllergiesNotKnown = () => <BabyNotKnown what="allergies" answer={useBabyAllergies()} />
