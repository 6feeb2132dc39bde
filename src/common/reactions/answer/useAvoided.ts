import { selectActiveBabyId, useAppSelector } from '@/core/store'
import type { BabyAllergies } from '@/model/allergens'
import { selectReactions } from './knowledge'

/** What the active baby is known to react to, or may have reacted to, for what needs no more than that. */
export const useAvoided = (): BabyAllergies =>
  useAppSelector((state) => selectReactions(state, selectActiveBabyId(state)).avoided)
