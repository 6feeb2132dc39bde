/*
 * Describes the readiness quiz as data: what each question shows, how its answer is sent, and
 * which screens follow. A question names its details screen and the details name the next
 * question, so the two tables together form the path through the quiz. Both are keyed by route,
 * which lets a screen find its own entry from the route it was opened under.
 */
import { type RouteId, Routes } from '@/core/navigation'
import type { ReadinessAnswer } from '@/core/rest'
import type { TranslationKey } from '@/i18n'
import type { ReadinessQuizAnswers } from '@/model/babies'
import type { AeroSelectorVariant } from '@/ui'
import type { Speaker } from '../asking/AeroChatBubble'
import type { Option } from '../asking/Options'

/**
 * The type allows 'sort_of' everywhere, though only the sitting question offers it. The other
 * questions therefore fold it into 'no' before sending.
 */
export type QuizAnswer = 'yes' | 'sort_of' | 'no'

/**
 * The record and the request name the same answer differently, which is why a question needs both
 * key and toBody: 'head_and_neck_control' is read, headAndNeckControl is sent.
 */
export interface QuizQuestion {
  screen: string
  speaker: Speaker
  text: TranslationKey
  look: AeroSelectorVariant
  options: readonly Option<QuizAnswer>[]
  /** Under which the baby's record holds the answer. */
  key: keyof ReadinessQuizAnswers
  /**
   * Gives a body with this question's field alone, so one answer can be saved without the others
   * at hand.
   */
  toBody: (answer: QuizAnswer) => ReadinessAnswer
  details: RouteId
}

/** A baby that can do it half counts as able only where that is asked. */
const yesOrNo = (answer: QuizAnswer) => (answer === 'yes' ? 'yes' : 'no')

/**
 * The order of the entries matters beyond the quiz: the summary lists and numbers its rows by it.
 * The satisfies clause checks each entry and still keeps the exact route keys, from which
 * QuizQuestionRoute is made.
 */
export const quizQuestions = {
  [Routes.onboardingV3HeadControlQuestion]: {
    screen: 'head-control-question',
    speaker: 'lumi',
    text: 'tastara.onboardingV3.headControlQuestion.question',
    look: 'big-text',
    options: [
      { value: 'yes', label: 'tastara.onboardingV3.headControlQuestion.option1' },
      { value: 'no', label: 'tastara.onboardingV3.headControlQuestion.option2' },
    ],
    key: 'head_and_neck_control',
    // 'yes' is sent as 'yes'; 'no' and 'sort_of' would both be sent as 'no'.
    toBody: (answer) => ({ headAndNeckControl: yesOrNo(answer) }),
    details: Routes.onboardingV3HeadControlDetails,
  },
  [Routes.onboardingV3SittingAbilityQuestion]: {
    screen: 'sitting-ability-question',
    speaker: 'brenna',
    text: 'tastara.onboardingV3.sittingAbilityQuestion.question',
    look: 'big-image-horizontal',
    options: [
      {
        value: 'yes',
        label: 'tastara.onboardingV3.sittingAbilityQuestion.option1',
        image: require('~assets/onboarding-v3/sitting-ability/sitting-yes.png'),
      },
      {
        value: 'sort_of',
        label: 'tastara.onboardingV3.sittingAbilityQuestion.option2',
        image: require('~assets/onboarding-v3/sitting-ability/sitting-with-support.png'),
      },
      {
        value: 'no',
        label: 'tastara.onboardingV3.sittingAbilityQuestion.option3',
        image: require('~assets/onboarding-v3/sitting-ability/sitting-no.png'),
      },
    ],
    key: 'sitting_ability',
    // Passed on unchanged, so sitting with support is saved as 'sort_of' and not turned into a
    // 'no'.
    toBody: (sittingAbility) => ({ sittingAbility }),
    details: Routes.onboardingV3SittingAbilityDetails,
  },
  [Routes.onboardingV3ReachingGrabbingQuestion]: {
    screen: 'reaching-grabbing-question',
    speaker: 'lumi',
    text: 'tastara.onboardingV3.reachingGrabbingQuestion.question',
    look: 'big-text',
    options: [
      { value: 'yes', label: 'tastara.onboardingV3.reachingGrabbingQuestion.option1' },
      { value: 'no', label: 'tastara.onboardingV3.reachingGrabbingQuestion.option2' },
    ],
    key: 'reaching_and_grabbing',
    toBody: (answer) => ({ reachingAndGrabbing: yesOrNo(answer) }),
    details: Routes.onboardingV3ReachingGrabbingDetails,
  },
  [Routes.onboardingV3InterestInFoodQuestion]: {
    screen: 'interest-in-food-question',
    speaker: 'brenna',
    text: 'tastara.onboardingV3.interestInFoodQuestion.question',
    look: 'big-text',
    options: [
      { value: 'yes', label: 'tastara.onboardingV3.interestInFoodQuestion.option1' },
      { value: 'no', label: 'tastara.onboardingV3.interestInFoodQuestion.option2' },
    ],
    key: 'interest_in_food',
    toBody: (answer) => ({ interestInFood: yesOrNo(answer) }),
    details: Routes.onboardingV3InterestInFoodDetails,
  },
} as const satisfies Partial<Record<RouteId, QuizQuestion>>

/**
 * Follows the keys of the table, so a question added there widens this type, and code indexing
 * quizQuestions with it stays checked.
 */
export type QuizQuestionRoute = keyof typeof quizQuestions

export interface QuizDetails {
  screen: string
  texts: 'headControlDetails' | 'sittingAbilityDetails' | 'reachingGrabbingDetails' | 'interestInFoodDetails'
  /**
   * React Native's bundler turns a required image into a number, hence the type.
   */
  picture: number
  /** The last one leads to the result. */
  next?: QuizQuestionRoute
}

/**
 * The next links run from head control to sitting, then reaching, then interest in food, whose
 * details have none. A new question has to be linked in here as well as added to quizQuestions, or
 * the chain passes it by.
 */
export const quizDetails = {
  [Routes.onboardingV3HeadControlDetails]: {
    screen: 'head-control-details',
    texts: 'headControlDetails',
    picture: require('~assets/onboarding-v3/readiness-details-1.png'),
    next: Routes.onboardingV3SittingAbilityQuestion,
  },
  [Routes.onboardingV3SittingAbilityDetails]: {
    screen: 'sitting-ability-details',
    texts: 'sittingAbilityDetails',
    picture: require('~assets/onboarding-v3/sitting-ability-details.png'),
    next: Routes.onboardingV3ReachingGrabbingQuestion,
  },
  [Routes.onboardingV3ReachingGrabbingDetails]: {
    screen: 'reaching-grabbing-details',
    texts: 'reachingGrabbingDetails',
    picture: require('~assets/onboarding-v3/reaching-grabbing-details.png'),
    next: Routes.onboardingV3InterestInFoodQuestion,
  },
  [Routes.onboardingV3InterestInFoodDetails]: {
    screen: 'interest-in-food-details',
    texts: 'interestInFoodDetails',
    picture: require('~assets/onboarding-v3/interest-in-food-details.png'),
  },
} as const satisfies Partial<Record<RouteId, QuizDetails>>
