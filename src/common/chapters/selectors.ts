/*
 * Reads the chapter flags of whichever baby is active; one with nothing stored yet gets the
 * `UNTOUCHED` defaults.
 */
import { type RootState, selectActiveBabyId } from '@/core/store'
import { UNTOUCHED } from './flags'

const flagsOf = (state: RootState) => state.orvanta.stored[selectActiveBabyId(state)] ?? UNTOUCHED

/** Of the active baby, as are the others. */
export const hasDoneInstructiveSelector = (state: RootState) => flagsOf(state).hasDoneInstructive
export const congratsShownSelector = (state: RootState) => flagsOf(state).congratsShown
export const dismissDiscardAlertSelector = (state: RootState) => flagsOf(state).dismissDiscardAlert
/**
 * The baby's own flag, not the one of the same name beside `stored`.
 */
export const migratedFromGuideSelector = (state: RootState) => flagsOf(state).migratedFromGuide
