/*
 * Takes in the answers to the onboarding questions and the readiness quiz, and picks articles from
 * the latter. The schemas check the keys the app sends and rename them in the same step, so the
 * write handlers merge bodies that already carry the record's names. The article call then reads
 * the quiz answers back under those names.
 */
import { z } from 'zod'
import { catalogue } from '../catalogue'
import type { Baby } from '../state/types'
import type { Routes } from './routes'

const answer = z.union([z.string(), z.array(z.string()), z.boolean(), z.number()])

/** The questions as the app sends them and as the baby's record names them. */
const QUESTIONS = {
  gender: 'gender',
  bornBefore37Weeks: 'born_before_37_weeks',
  feelReady: 'feel_ready',
  doctorAdvise: 'doctor_advise',
  startedSolids: 'started_solids',
  concerns: 'concerns',
  doctorOrder: 'doctor_order',
  eczemaType: 'eczema_type',
  milk: 'milk',
  milkType: 'milk_type',
  supplements: 'supplements',
  doubledBirthWeight: 'doubled_birth_weight',
  doctorWeightGainConcern: 'doctor_weight_gain_concern',
  medicalConcerns: 'medical_concerns',
  cpr: 'cpr',
  allergens: 'allergens',
  dietary: 'dietary',
  currentScreen: 'current_screen',
}
/**
 * The literal values matter: they are the keys under which the catalogue files its articles, and
 * the compiler can check that lookup only because of as const.
 */
const QUIZ = {
  headAndNeckControl: 'head_and_neck_control',
  sittingAbility: 'sitting_ability',
  reachingAndGrabbing: 'reaching_and_grabbing',
  interestInFood: 'interest_in_food',
} as const

/**
 * A key missing from names would end up as "undefined", so the keys must have passed the enum of
 * the same table first.
 */
const named = (names: Record<string, string>, answers: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(answers).map(([key, value]) => [names[key], value]))

/**
 * Any subset of the questions is accepted, an unknown key is refused. { bornBefore37Weeks: true }
 * comes out as { born_before_37_weeks: true }.
 */
const Questionnaire = z
  .partialRecord(z.enum(Object.keys(QUESTIONS) as [keyof typeof QUESTIONS]), answer)
  .transform((answers) => named(QUESTIONS, answers))

const Quiz = z
  .partialRecord(z.enum(Object.keys(QUIZ) as [keyof typeof QUIZ]), z.enum(['yes', 'sort_of', 'no']))
  .refine((answers) => Object.keys(answers).length === 1, 'One answer at a time')
  .transform((answers) => named(QUIZ, answers))

/** Articles on what the baby is not ready for come first. */
const readinessArticles = ({ readinessquiz }: Baby): string[] => {
  const { general, ...byQuestion } = catalogue.readinessArticles
  // An unanswered question becomes the text "undefined" and so does not count as open; without any
  // answers only the general articles remain.
  const open = Object.values(QUIZ).filter((question) => ['no', 'sort_of'].includes(String(readinessquiz[question])))
  // The set keeps the first place of an article that occurs twice, so one filed under an open
  // question stays ahead of the general ones.
  return [...new Set([...open.flatMap((question) => byQuestion[question]), ...general])]
}

export const questionnaires = ({ forBaby }: Routes) => {
  // Merges into the earlier answers: questions not in this body keep their value, repeated ones
  // are overwritten.
  forBaby.write('POST', '/v3/babies/:babyId/onboarding', Questionnaire, ({ baby, body }) => {
    Object.assign(baby.onboardingV2, body)
  })

  // As each call brings one answer, the quiz fills up over several calls; assigning a new object
  // instead would lose the earlier ones.
  forBaby.write('POST', '/v3/babies/:babyId/readiness-quiz', Quiz, ({ baby, body }) => {
    Object.assign(baby.readinessquiz, body)
  })

  forBaby.get('/v3/babies/:babyId/readiness-quiz/get-ready-articles', ({ baby }) => ({
    data: { articles: readinessArticles(baby) },
  }))
}
