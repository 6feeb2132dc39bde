import type { BabyRecord } from './record'

/** What the older record of answers keeps about solids; it always holds the last answer alone. */
const ONBOARDING_ANSWERS_V1 = {
  ONLY_BREASTFED: 'no-they-have-only-been-breastfed',
  STARTED_SOLIDS: 'i-just-started-giving-them-some-solids-to-try',
  TRIED_SEVERAL_FOODS: 'they-have-already-tried-several-foods',
} as const

export const { ONLY_BREASTFED, STARTED_SOLIDS, TRIED_SEVERAL_FOODS } = ONBOARDING_ANSWERS_V1

export type SolidsAnswer = (typeof ONBOARDING_ANSWERS_V1)[keyof typeof ONBOARDING_ANSWERS_V1]

export const startedSolids = (answer: SolidsAnswer) => ({ startedSolids: [answer] })

export function hasTriedSeveralFoods({ onboarding }: Pick<BabyRecord, 'onboarding'>): boolean {
  const answers = onboarding?.startedSolids
  return Array.isArray(answers) && answers.includes(TRIED_SEVERAL_FOODS)
}
