import { createSelector } from '@reduxjs/toolkit'
import { selectReactions } from '@/common/reactions/answer'
import { type RootState, selectActiveBabyId, useAppSelector } from '@/core/store'
import { leftOfMade } from '@/model/path'
import { selectMade } from './slice'

/** What was made for the active baby, without what its reactions speak against. */
export const selectLeftOfMade = createSelector(
  [selectMade, (state: RootState) => selectReactions(state, selectActiveBabyId(state))],
  leftOfMade,
)

/**
 * The meals that were made of the chosen foods. The service goes on proposing what the baby has eaten, also after a
 * reaction, and the other parent may log one while the meals are being confirmed.
 */
export const useMadeMeals = () => useAppSelector(selectLeftOfMade)
