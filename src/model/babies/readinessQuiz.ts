import type { ReadinessQuizAnswers } from './record'

export const isReadinessQuizStarted = (answers: ReadinessQuizAnswers = {}): boolean =>
  Boolean(
    answers.head_and_neck_control ||
      answers.sitting_ability ||
      answers.reaching_and_grabbing ||
      answers.interest_in_food,
  )

/** All four answers say that the baby is ready for solids. */
export const isReadinessQuizComplete = (answers: ReadinessQuizAnswers = {}): boolean =>
  answers.head_and_neck_control === 'yes' &&
  (answers.sitting_ability === 'yes' || answers.sitting_ability === 'sort_of') &&
  answers.reaching_and_grabbing === 'yes' &&
  answers.interest_in_food === 'yes'

/** The quiz was taken and the baby isn't ready yet. */
export const shouldShowReadinessQuiz = (answers?: ReadinessQuizAnswers): boolean =>
  isReadinessQuizStarted(answers) && !isReadinessQuizComplete(answers)
