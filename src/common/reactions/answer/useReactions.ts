import { useCallback, useMemo, useState, useSyncExternalStore } from 'react'
import { type Known, retryNow, useReads } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type AllergenAnswer, answerFor, type BabyAllergies } from '@/model/allergens'
import { useLookedAfter } from '../open/lookedAfter'
import { certaintyOf, watchCertainty } from './certainty'
import type { Certainty } from './certaintyAt'
import { selectReactions } from './knowledge'
import { refetchReactions, SOURCES } from './sources'

function useCertainty(babyId: string): Certainty {
  const [begun] = useState(Date.now)
  const watch = useCallback((tell: () => void) => watchCertainty(babyId, begun, tell), [babyId, begun])
  return useSyncExternalStore(watch, () => certaintyOf(babyId, begun))
}

type Doubt = Exclude<Known<never>, { state: 'known' }>

export interface Reactions {
  /** What is left out of everything that invites: what the baby is allergic to, and what may have caused a reaction. */
  avoided: BabyAllergies
  /** Those of them that may have caused a reaction: nobody has said yet whether it may be an allergy. */
  suspected: BabyAllergies
  /** Whether the page may speak well of what a food or a meal contains. Only "fine" is proposed by name or praised. */
  answerFor: (allergens: readonly string[] | undefined) => AllergenAnswer
  /** Whether it is certain that the baby reacts to nothing else. */
  isCertain: boolean
  /** What there is to say about it when it isn't: at first nothing, since the answers are still to come. */
  doubt?: Doubt
}

/**
 * What a baby reacts to, the active one unless another is named: for every screen that proposes or praises food. It follows
 * the other parent by itself.
 */
export function useReactions(ofBaby?: string): Reactions {
  const active = useAppSelector(selectActiveBabyId)
  const babyId = ofBaby ?? active
  useReads(SOURCES)
  useLookedAfter(ofBaby)
  const reactions = useAppSelector((state) => selectReactions(state, babyId))
  const certainty = useCertainty(babyId)
  return useMemo(
    () => ({
      avoided: reactions.avoided,
      suspected: reactions.suspected,
      answerFor: (allergens) => answerFor(allergens, reactions, certainty === 'certain'),
      isCertain: certainty === 'certain',
      doubt: doubtOf(certainty, babyId),
    }),
    [reactions, certainty, babyId],
  )
}

function doubtOf(certainty: Certainty, babyId: string): Doubt | undefined {
  if (certainty === 'late') return { state: 'loading' }
  if (certainty !== 'refused') return undefined
  const retry = () => {
    // It may be the foods that are refused.
    retryNow()
    return refetchReactions(babyId, 0)
  }
  return { state: 'failed', retry }
}
