/*
 * Shows a question that is answered by one tap, saves the answer and tells the caller which route
 * to open. A tap marks and reports the answer. If the answer has a sheet, the flow stops there
 * until the parent agrees; otherwise it saves straight away.
 */
import { useRoute } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { selectDoctorOrder } from '@/common/questionnaire'
import { getNextScreen } from '@/common/questionnaire/flow'
import { saveAnswers } from '@/common/questionnaire/sendAnswers'
import type { RouteId } from '@/core/navigation'
import { setCustomUserAttribute } from '@/core/reports'
import { useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import type { OnboardingAnswersUpdate } from '@/model/babies'
import { AeroSelectorProvider, useBusy } from '@/ui'
import { InfoSheet, type InfoText } from '../asking/InfoSheet'
import { Options } from '../asking/Options'
import { trackResponse, useScreenViewed } from '../asking/reports'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { QuestionText } from './QuestionText'
import type { OneAnswerQuestion } from './types'

interface OneAnswerProps {
  question: OneAnswerQuestion
  /** Between the question and its answers. */
  subtitle?: ReactNode
  /**
   * Below the answers.
   */
  footnote?: ReactNode
  /** Called on each tap, before anything is saved. */
  onChosen?: (answer: string) => void
  /**
   * Called after the save. Navigating is left to the caller, who may also choose another route.
   */
  goOn: (next: RouteId, answer: string) => void
}

/** A question that one tap answers. The questionnaire goes on even where the answer could not be saved yet. */
export function OneAnswer({ question, subtitle, footnote, onChosen, goOn }: OneAnswerProps) {
  const { screen, speaker, text, look, options, attribute, isToldToMessaging } = question
  // This table and the next two are widened to any string key, because the tapped answer arrives
  // as a plain string. Where a question has no such table, the empty object makes each lookup
  // undefined.
  const sheets: Partial<Record<string, InfoText>> = question.sheets ?? {}
  const skipsTo: Partial<Record<string, RouteId>> = question.skipsTo ?? {}
  const detours: Partial<Record<string, RouteId>> = question.detours ?? {}
  const { babyId, babyName, isStillAsked } = useAskedBaby()
  const route = useRoute().name
  const order = useAppSelector(selectDoctorOrder)
  const [chosen, setChosen] = useState<string>()
  // Opened by choosing an answer; agreeing to it saves that answer.
  const [sheet, setSheet] = useState<InfoText>()
  // Opened from an option's help. It has no `onAgreed`, so reading it neither chooses nor saves
  // anything.
  const [help, setHelp] = useState<InfoText>()
  useScreenViewed(screen, { isToldToMessaging })
  useLanguage()

  const saveAndGoOn = async (answer: string) => {
    if (!isStillAsked()) return
    // A skip replaces the following question in the saved position as well as in the navigation.
    const next = skipsTo[answer] ?? getNextScreen(route, order)
    // The table pairs each question with its own answers.
    const data = { [question.answer]: answer, currentScreen: next } as OnboardingAnswersUpdate
    await saveAnswers({ babyId, data })
    // A detour changes only the page that opens now. The position saved above is still `next`.
    goOn(detours[answer] ?? next, answer)
  }
  // The tap and the agreement to a sheet share this one `useBusy`, which runs whichever step it is
  // given.
  const [, atOnce] = useBusy((step: () => unknown) => step())

  const choose = (answer: string) =>
    atOnce(() => {
      setChosen(answer)
      onChosen?.(answer)
      trackResponse(screen, answer)
      if (attribute) setCustomUserAttribute(attribute, answer)
      // Stops with the answer chosen and reported but not saved. Closing the sheet only hides it;
      // the save hangs on `onAgreed`.
      if (sheets[answer]) return setSheet(sheets[answer])
      return saveAndGoOn(answer)
    })

  return (
    <Page>
      <QuestionText speaker={speaker} text={text} babyName={babyName} />
      {subtitle}
      <AeroSelectorProvider variant={look} value={chosen} onValueChange={choose}>
        <Options options={options} onHelp={setHelp} />
      </AeroSelectorProvider>
      {footnote}
      <InfoSheet
        text={sheet}
        onClose={() => setSheet(undefined)}
        onAgreed={() => chosen && atOnce(() => saveAndGoOn(chosen))}
      />
      <InfoSheet text={help} onClose={() => setHelp(undefined)} />
    </Page>
  )
}
