/*
 * Holds what the interface needs to know across screens: connection, busy state, header tray,
 * account creation and the introductions of skills. An introduction can be requested, wait for a
 * certain baby, be on screen and be marked as shown, each in a field of its own. The reducers only
 * record these steps; moving from one to the next is up to whoever dispatches them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type IntroSkill = { skillId: string; timestamp: number }

type UiState = {
  isOffline: boolean
  /** The tab that opens first shows all that it has asked for. */
  isFirstTabDrawn: boolean
  /** A long action runs; a spinner covers the screen. */
  isBusy: boolean
  headerTrayVisible: boolean
  /**
   * A request names only the skill; the baby is part of pendingShowIntroSkill.
   */
  introSkillRequest: IntroSkill | null
  /** When each intro was shown, by "baby id:skill id". */
  shownIntroSkillIds: Record<string, number>
  pendingShowIntroSkill: (IntroSkill & { babyId: string }) | null
  /**
   * Goes back to false whenever the pending introduction is set or cleared.
   */
  isPresentingIntroSkill: boolean
  pendingShowGetReadyIntroBottomSheet: boolean
  isCreatingAccount: boolean
}

const initialState: UiState = {
  isOffline: false,
  isFirstTabDrawn: false,
  isBusy: false,
  headerTrayVisible: false,
  introSkillRequest: null,
  shownIntroSkillIds: {},
  pendingShowIntroSkill: null,
  isPresentingIntroSkill: false,
  pendingShowGetReadyIntroBottomSheet: false,
  isCreatingAccount: false,
}

const uiSlice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    setIsBusy: (state, { payload }: PayloadAction<boolean>) => {
      state.isBusy = payload
    },
    setOffline: (state, { payload }: PayloadAction<boolean>) => {
      state.isOffline = payload
    },
    setFirstTabDrawn: (state, { payload }: PayloadAction<boolean>) => {
      state.isFirstTabDrawn = payload
    },
    // Takes any value and stores whether it is truthy, so undefined, 0 and an empty text all hide
    // the tray.
    setHeaderTrayVisible: (state, { payload }: PayloadAction<unknown>) => {
      state.headerTrayVisible = Boolean(payload)
    },
    requestIntroSkill: (state, { payload }: PayloadAction<{ skillId: string }>) => {
      // The time makes a second request for the same skill a new value, so whoever watches this
      // field notices it.
      state.introSkillRequest = { skillId: payload.skillId, timestamp: Date.now() }
    },
    clearIntroSkillRequest: (state) => {
      state.introSkillRequest = null
    },
    markIntroShown: (state, { payload }: PayloadAction<{ skillKey: string; timestamp?: number }>) => {
      // A missing timestamp means now, and so does 0, because of the ||. Marking the same key
      // again overwrites the earlier time.
      state.shownIntroSkillIds[payload.skillKey] = payload.timestamp || Date.now()
    },
    setPendingShowIntroSkill: (state, { payload }: PayloadAction<IntroSkill & { babyId: string }>) => {
      state.pendingShowIntroSkill = payload
      // A newly set introduction hasn't been presented yet, whatever the flag said about the one
      // before.
      state.isPresentingIntroSkill = false
    },
    clearPendingShowIntroSkill: (state) => {
      state.pendingShowIntroSkill = null
      // Cleared together with the introduction, so the flag can't outlast what it refers to.
      state.isPresentingIntroSkill = false
    },
    setIsPresentingIntroSkill: (state, { payload }: PayloadAction<unknown>) => {
      state.isPresentingIntroSkill = Boolean(payload)
    },
    setPendingShowGetReadyIntroBottomSheet: (state, { payload }: PayloadAction<unknown>) => {
      state.pendingShowGetReadyIntroBottomSheet = Boolean(payload)
    },
    clearPendingShowGetReadyIntroBottomSheet: (state) => {
      state.pendingShowGetReadyIntroBottomSheet = false
    },
    setIsCreatingAccount: (state, { payload }: PayloadAction<unknown>) => {
      state.isCreatingAccount = Boolean(payload)
    },
  },
})

export const uiReducer = uiSlice.reducer
export const {
  setIsBusy,
  setOffline,
  setFirstTabDrawn,
  setHeaderTrayVisible,
  requestIntroSkill,
  clearIntroSkillRequest,
  markIntroShown,
  setPendingShowIntroSkill,
  clearPendingShowIntroSkill,
  setIsPresentingIntroSkill,
  setPendingShowGetReadyIntroBottomSheet,
  clearPendingShowGetReadyIntroBottomSheet,
  setIsCreatingAccount,
} = uiSlice.actions
