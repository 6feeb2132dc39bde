import { allergiesOf, type BabyAllergies, calculateIsBabyAllergic } from './babies'

/** Whether anything may speak well of an allergen: propose it, praise it, or celebrate it. */
export type AllergenAnswer = 'fine' | 'suspected' | 'allergic' | 'notKnown'

export interface ReactionKnowledge {
  allergic: BabyAllergies
  /** What has caused a reaction of which nobody has said yet whether it may be an allergy. */
  suspected: BabyAllergies
}

export const NO_REACTIONS: ReactionKnowledge = { allergic: allergiesOf([]), suspected: allergiesOf([]) }

/**
 * The answer for what a food or a meal contains, by the worst of it. What is known to be bad stays bad, however old that
 * knowledge is; only for the rest does it matter whether it is certain that there is nothing else. What nobody knows the
 * allergens of is fine only for a baby who reacts to nothing.
 */
export function answerFor(
  allergens: readonly string[] | undefined,
  { allergic, suspected }: ReactionKnowledge,
  isCertain: boolean,
): AllergenAnswer {
  if (!allergens) return isCertain && allergic.size + suspected.size === 0 ? 'fine' : 'notKnown'
  if (calculateIsBabyAllergic(allergens, allergic)) return 'allergic'
  if (calculateIsBabyAllergic(allergens, suspected)) return 'suspected'
  return isCertain ? 'fine' : 'notKnown'
}
