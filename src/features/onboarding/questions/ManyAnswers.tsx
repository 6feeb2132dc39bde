/*
 * Shows a question with several answers from its description and sends the chosen ones when the
 * button is pressed. The press runs in a fixed order: report, order of the sections, next route,
 * the baby's record where the answer belongs there, messaging, the saved answers, navigation. A
 * failed save of the baby's record ends the run before the last three.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { getDoctorOrderFromConcerns, getNextScreen, selectDoctorOrder, setDoctorOrder } from '@/common/questionnaire'
import { saveAnswers } from '@/common/questionnaire/sendAnswers'
import { useNavigation } from '@/core/navigation'
import { POSTHOG_EVENTS, setCustomUserAttribute, trackPostHog } from '@/core/reports'
import { useUpdateBabyMutation } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { Concern, OnboardingAnswersUpdate } from '@/model/babies'
import { AeroButton, AeroSelectorProvider, useBusy } from '@/ui'
import { chosenAfter } from '../asking/chosenAfter'
import { Options } from '../asking/Options'
import { trackResponse, useScreenViewed } from '../asking/reports'
import { tellNotSaved } from '../asking/tellNotSaved'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { QuestionText } from './QuestionText'
import type { ManyAnswersQuestion } from './types'

/**
 * A question with several answers. What the baby's own record holds as well decides what the app offers: the
 * questionnaire goes on only once that is saved. Its answer goes out by itself, like all others.
 */
export function ManyAnswers({ question }: { question: ManyAnswersQuestion }) {
  const { screen, speaker, text, look, options, answer, attribute, cta, isToldToMessaging } = question
  // Read apart from the others to widen its type to any string, since `chosen` holds plain strings
  // too.
  const exclusive: string | undefined = question.exclusive
  const { babyId, babyName, isStillAsked } = useAskedBaby()
  const { navigate } = useNavigation()
  const dispatch = useAppDispatch()
  const route = useRoute().name
  const knownOrder = useAppSelector(selectDoctorOrder)
  const [saveBaby] = useUpdateBabyMutation()
  // The button is disabled while this is empty, so a press can't send an empty list.
  const [chosen, setChosen] = useState<readonly string[]>([])
  useScreenViewed(screen, { isToldToMessaging })
  useLanguage()

  // Questions without an `attribute`, such as allergens and supplements, send nothing here. The
  // read-only list is copied into a new array.
  const tellMessaging = () => attribute && setCustomUserAttribute(attribute, [...chosen])

  /** The concerns decide who asks first. */
  const orderSections = () => {
    // For other questions the order stays as it is, and undefined makes the caller fall back on
    // the one from the store.
    if (answer !== 'concerns') return undefined
    const order = getDoctorOrderFromConcerns(chosen as readonly Concern[])
    dispatch(setDoctorOrder(order))
    return order
  }

  // While this runs, `isSaving` also blocks changes to the choice, so the page keeps showing what
  // is being sent.
  const [isSaving, goOn] = useBusy(async () => {
    if (!isStillAsked()) return
    trackResponse(screen, chosen)
    const doctorOrder = orderSections()
    // `knownOrder` was read at render and doesn't yet hold an order dispatched a moment ago, so
    // the fresh one comes first. If `iron` is chosen for supplements, the data below becomes
    // `supplements: ['iron']` and the next route, without a `doctorOrder`.
    const next = getNextScreen(route, doctorOrder ?? knownOrder)
    // The table pairs each question with its own answers.
    const data = {
      [answer]: chosen,
      currentScreen: next,
      ...(doctorOrder && { doctorOrder }),
    } as OnboardingAnswersUpdate
    if (answer === 'allergens' || answer === 'dietary') {
      try {
        await saveBaby({ id: babyId, [answer]: [...chosen] }).unwrap()
      } catch (error) {
        return tellNotSaved(error)
      }
      if (answer === 'dietary') trackPostHog(POSTHOG_EVENTS.dietaryRestrictionsSet, { restrictions: chosen })
    }
    tellMessaging()
    await saveAnswers({ babyId, data })
    navigate(next)
  })

  return (
    <Page
      footer={
        <AeroButton text={translate(cta)} disabled={chosen.length === 0} loading={isSaving} onPress={() => goOn()} />
      }
    >
      <QuestionText speaker={speaker} text={text} babyName={babyName} />
      <AeroSelectorProvider
        multiple
        variant={look}
        values={chosen}
        onValuesChange={(proposed) => !isSaving && setChosen((current) => chosenAfter(current, proposed, exclusive))}
      >
        <Options options={options} />
      </AeroSelectorProvider>
    </Page>
  )
}
