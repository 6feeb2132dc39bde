/*
 * Puts together what the store holds of a baby's reactions: allergies from the baby's record and
 * skills, suspicions from open and unsaved reactions, and the two joined. It doesn't say whether
 * that is still true.
 */
import { weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import {
  allergiesOf,
  allergiesOfBaby,
  type BabyAllergenStatus,
  type BabyAllergies,
  type OpenReaction,
  type ReactionKnowledge,
  suspectsOf,
} from '@/model/allergens'
import type { BabyRecord } from '@/model/babies'
import { sourcesOf } from './sources'

export type Knowledge = ReactionKnowledge & {
  /** Allergic and suspected together. */
  avoided: BabyAllergies
}

/**
 * The same four inputs give the same object again, so whoever compares by reference sees no change
 * when the rest of the store moves.
 */
const knowledgeIn = weakMapMemoize(
  (
    baby: BabyRecord | undefined,
    statuses: readonly BabyAllergenStatus[] | undefined,
    open: readonly OpenReaction[] | undefined,
    unsaved: readonly string[] | undefined,
  ): Knowledge => {
    const allergic = allergiesOfBaby(baby ?? {}, statuses)
    // What isn't loaded counts as empty here, so an empty result is no proof that the baby reacts
    // to nothing.
    const suspected = allergiesOf([...suspectsOf(open ?? []), ...(unsaved ?? [])])
    return { allergic, suspected, avoided: allergiesOf([...allergic, ...suspected]) }
  },
)

/** What the device knows of a baby's reactions, however old that is. */
export function selectReactions(state: RootState, babyId: string): Knowledge {
  const { skills, baby } = sourcesOf(state, babyId)
  const { open, unsaved } = state.openReactions.byBaby[babyId] ?? {}
  return knowledgeIn(baby.data, skills.data?.babyAllergens, open, unsaved)
}
