/*
 * Asks for the birth date, stores it on the baby's record and goes on to the question about birth
 * before 37 weeks. The outer component waits for the record, the inner one holds the parent's
 * choice and sends it. A press reports the date, saves it, saves the position in the questionnaire
 * and then navigates, in that order.
 */
import { differenceInDays } from 'date-fns/differenceInDays'
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { differenceInYears } from 'date-fns/differenceInYears'
import { useState } from 'react'
import { saveAnswers } from '@/common/questionnaire/sendAnswers'
import { Routes, useNavigation } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { known, useGetBabyQuery, useUpdateBabyMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { birthDateText, readBirthDate } from '@/model/babies'
import { AeroButton, Loading, LoadingFailed, useBusy } from '@/ui'
import { trackResponse, useScreenViewed } from '../asking/reports'
import { tellNotSaved } from '../asking/tellNotSaved'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { QuestionText } from '../questions/QuestionText'
import { BirthDateInput } from './BirthDateInput'

/** Ten years: parents may begin long before the baby is due. */
const AHEAD = 315_360_000_000

/**
 * The differences count whole units up to now and are negative for a date ahead: 40 days ahead
 * gives -40 days, -1 month and 0 years.
 */
function reportBirthDate(babyId: string, date: Date) {
  const now = new Date()
  const dob = birthDateText(date)
  trackPostHog(POSTHOG_EVENTS.babyAgeSignup, {
    babyId,
    days: differenceInDays(now, date),
    months: differenceInMonths(now, date),
    years: differenceInYears(now, date),
  })
  trackPostHog(POSTHOG_EVENTS.babyDobSet, { dob })
  trackResponse('birth-date', dob)
  logCustomEvent(BRAZE_EVENTS.BabyDobSet, { dob })
}

/** Starts on the stored date: a parent may come by a second time. */
export function OnboardingV3ProfileBirthDateScreen() {
  const baby = known(useGetBabyQuery(useAppSelector(selectActiveBabyId)))
  if (baby.state === 'loading') return <Loading />
  if (baby.state === 'failed') return <LoadingFailed onRetry={baby.retry} />
  // A date that changes in the cache comes down as a new `stored`, while the inner component keeps
  // its state.
  return <BirthDate stored={readBirthDate(baby.data.dob)} />
}

function BirthDate({ stored }: { stored?: Date }) {
  const { babyId, babyName, isStillAsked } = useAskedBaby()
  const { navigate } = useNavigation()
  const [saveBaby] = useUpdateBabyMutation()
  const [today] = useState(() => new Date())
  // Stays undefined until the parent picks a date, so a newly stored one can still show. With
  // neither, today is shown, and a press saves it.
  const [chosen, setChosen] = useState<Date>()
  // The other parent may have answered since this page opened.
  const date = chosen ?? stored ?? today
  const [latest] = useState(() => new Date(Date.now() + AHEAD))
  useScreenViewed('birth-date', { isToldToMessaging: true })
  useLanguage()

  const [isSaving, goOn] = useBusy(async () => {
    if (!isStillAsked()) return
    reportBirthDate(babyId, date)
    try {
      // `unwrap` turns a failed mutation into an exception. Without it the failure would come back
      // as a value and the questionnaire would go on.
      await saveBaby({ id: babyId, dob: birthDateText(date) }).unwrap()
    } catch (error) {
      return tellNotSaved(error)
    }
    // Reached only once the date is saved, so the position doesn't run ahead of it.
    await saveAnswers({ babyId, data: { currentScreen: Routes.onboardingV3BornBefore37Weeks } })
    navigate(Routes.onboardingV3BornBefore37Weeks)
  })

  return (
    <Page
      footer={
        <AeroButton
          text={translate('tastara.onboardingV3.profileBirthDate.cta')}
          loading={isSaving}
          onPress={() => goOn()}
        />
      }
    >
      <QuestionText text="tastara.onboardingV3.profileBirthDate.title" babyName={babyName} />
      <BirthDateInput value={date} maximumDate={latest} onChange={setChosen} />
    </Page>
  )
}
