/*
 * Draws whichever quiz question belongs to the current route, so one component serves every entry
 * of quizQuestions. While the quiz is being taken, a tap on an option goes straight to answerWith,
 * which saves it and opens the details. In edit mode a tap only moves the choice, and the footer
 * button saves it and returns to the summary. The saved body comes from the question's toBody,
 * whereas the answer shown as stored is read from the baby's record under its key.
 */
import { useRoute } from '@react-navigation/native'
import { type ComponentType, useState } from 'react'
import { Routes, useNavigation } from '@/core/navigation'
import { useUpdateReadinessQuizMutation } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, AeroSelectorProvider, useBusy } from '@/ui'
import { Options } from '../asking/Options'
import { trackResponse, useScreenViewed } from '../asking/reports'
import { tellNotSaved } from '../asking/tellNotSaved'
import { useAskedBaby } from '../asking/useAskedBaby'
import { Page } from '../page/Page'
import { QuestionText } from '../questions/QuestionText'
import { HeadControlPicture } from './HeadControlPicture'
import { type QuizAnswer, type QuizQuestion, type QuizQuestionRoute, quizQuestions } from './questions'
import { ReachingVideo } from './ReachingVideo'
import { useQuizMode } from './useQuizMode'

const shownBelow: Partial<Record<QuizQuestionRoute, ComponentType>> = {
  [Routes.onboardingV3HeadControlQuestion]: HeadControlPicture,
  [Routes.onboardingV3ReachingGrabbingQuestion]: ReachingVideo,
}

/** One sign of readiness. A tap answers it; from the summary the parent changes an answer and sends it. */
export function QuizQuestionScreen() {
  const route = useRoute().name as QuizQuestionRoute
  const { screen, speaker, text, look, options, key, toBody, details }: QuizQuestion = quizQuestions[route]
  const Below = shownBelow[route]
  const { given, isEdit } = useQuizMode()
  const { babyId, baby, babyName, isStillAsked } = useAskedBaby()
  const navigation = useNavigation()
  const [save] = useUpdateReadinessQuizMutation()
  useScreenViewed(screen)
  useLanguage()

  // Outside edit mode the record's answer is ignored, so a quiz taken again starts with nothing
  // chosen.
  const stored = isEdit ? baby?.readinessquiz?.[key] : undefined
  // Follows the stored answer when that changes, but not each time it is asked for again.
  const [picked, setPicked] = useState<{ inPlaceOf?: QuizAnswer; answer: QuizAnswer }>()
  // A pick counts only while the stored answer is still the one it replaced. With 'no' stored and
  // 'yes' picked, 'yes' shows; when the record itself turns to 'yes', the pick no longer matches
  // and the stored answer takes over.
  const chosen = picked && picked.inPlaceOf === stored ? picked.answer : stored
  const pick = (answer: QuizAnswer) => setPicked({ inPlaceOf: stored, answer })

  const returnToSummary = () => {
    const root = navigation.getParent()
    // The summary opens this screen inside Routes.auth, so going back has to happen on the parent
    // navigator; on its own navigator it would concern only the quiz's screens.
    if (root?.canGoBack()) root.goBack()
    else navigation.navigate(Routes.readinessQuizSummary, { returnTo: given.returnTo })
  }

  const [isSaving, answerWith] = useBusy(async (answer: QuizAnswer) => {
    pick(answer)
    if (!isStillAsked()) return
    trackResponse(screen, answer)
    try {
      await save({ babyId, body: toBody(answer) }).unwrap()
    } catch (error) {
      // Leaving here keeps the question open with the pick still shown, so the same answer can be
      // sent again.
      return tellNotSaved(error)
    }
    if (isEdit) returnToSummary()
    else navigation.navigate(details, given)
  })

  return (
    <Page
      footer={
        isEdit && (
          <AeroButton
            text={translate('tastara.readinessQuiz.summary.updateAnswerButton')}
            disabled={!chosen || chosen === stored}
            loading={isSaving}
            onPress={() => chosen && answerWith(chosen)}
          />
        )
      }
    >
      <QuestionText speaker={speaker} text={text} babyName={babyName} />
      <AeroSelectorProvider variant={look} value={chosen} onValueChange={isEdit ? pick : answerWith}>
        <Options options={options} />
      </AeroSelectorProvider>
      {Below && <Below />}
    </Page>
  )
}
