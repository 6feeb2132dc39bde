/*
 * Builds translation keys for quiz questions and answers and looks up their wording.
 */
import { translateMaybe } from '@/i18n'
import type { ReadinessQuizAnswers } from '@/model/babies'

type Key = keyof ReadinessQuizAnswers

const QUESTIONS = 'tastara.readinessQuiz.summary.questions'

/**
 * The replacement is a function, so that a `$&` in a name stays plain text.
 */
export const getQuestionTranslation = (key: Key, babyName = 'baby'): string =>
  translateMaybe(`${QUESTIONS}.${key}.question`).replaceAll('[[baby]]', () => babyName)

/** Empty for an answer that the question doesn't have. */
export const getAnswerTranslation = (key: Key, answer: string): string =>
  translateMaybe(`${QUESTIONS}.${key}.answers.${answer}`)
