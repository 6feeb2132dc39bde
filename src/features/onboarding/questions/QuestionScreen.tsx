/*
 * Looks up the question by the name of the current route and shows it with the component for its
 * kind. A route that stands in neither table shows nothing.
 */
import { useRoute } from '@react-navigation/native'
import { type RouteId, useNavigation } from '@/core/navigation'
import { ManyAnswers } from './ManyAnswers'
import { manyAnswersQuestions } from './manyAnswers'
import { OneAnswer } from './OneAnswer'
import { oneAnswerQuestions } from './oneAnswer'
import type { ManyAnswersQuestion, OneAnswerQuestion } from './types'

/**
 * Widened so that any route name may be looked up, with undefined as a possible result.
 */
const withOneAnswer: Partial<Record<string, OneAnswerQuestion>> = oneAnswerQuestions
const withManyAnswers: Partial<Record<string, ManyAnswersQuestion>> = manyAnswersQuestions

/** The questions that the tables describe whole, each under its route. */
export function QuestionScreen() {
  const route = useRoute().name
  const { navigate } = useNavigation()
  const one = withOneAnswer[route]
  const many = withManyAnswers[route]
  if (one) return <OneAnswer question={one} goOn={(next: RouteId) => navigate(next)} />
  return many ? <ManyAnswers question={many} /> : null
}
