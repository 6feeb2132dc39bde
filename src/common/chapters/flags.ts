import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** What the device remembers of a baby's way through the chapters. */
type OrvantaBabyState = {
  /** The parent knows how the stack of meals is turned over. */
  hasDoneInstructive: boolean
  /** The finished chapter that the parent chose to stay in. */
  congratsShown: string | null
  /** Meals are discarded without a question. */
  dismissDiscardAlert: boolean
  /** The offer to skip the basics was answered, or isn't for this baby. */
  migratedFromGuide: boolean
}

export const UNTOUCHED: OrvantaBabyState = {
  hasDoneInstructive: false,
  congratsShown: null,
  dismissDiscardAlert: false,
  migratedFromGuide: false,
}

type State = { stored: Record<string, OrvantaBabyState | undefined>; migratedFromGuide: boolean }
type Change<Flag extends keyof OrvantaBabyState> = PayloadAction<{ identifier: string; value: OrvantaBabyState[Flag] }>

const setter =
  <Flag extends keyof OrvantaBabyState>(flag: Flag) =>
  ({ stored }: State, { payload: { identifier, value } }: Change<Flag>) => {
    stored[identifier] = { ...UNTOUCHED, ...stored[identifier], [flag]: value }
  }

const orvanta = createSlice({
  name: 'orvanta',
  initialState: { stored: {}, migratedFromGuide: false } as State,
  reducers: {
    setHasDoneInstructive: setter('hasDoneInstructive'),
    setCongratsShown: setter('congratsShown'),
    setDismissDiscardAlert: setter('dismissDiscardAlert'),
    setMigratedFromGuide: setter('migratedFromGuide'),
  },
})

export const orvantaReducer = orvanta.reducer
export const { setHasDoneInstructive, setCongratsShown, setDismissDiscardAlert, setMigratedFromGuide } = orvanta.actions
