import type { RootState } from './state'

/** The active baby's id, or the empty text: queries that take it are skipped while it is empty. */
export const selectActiveBabyId = (state: RootState): string => state.babies.activeBabyId ?? ''

export const selectIsBusy = (state: RootState): boolean => state.ui.isBusy
