/*
 * Holds the settings that outlive a session, with the actions that change them and the selectors
 * that read them. The setters replace a value whole; only the opened-foods counter can also grow
 * by one. The selectors ask just for the persistedSettings part of the state, so they work on any
 * state that contains it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Language } from '@/i18n'
import type { FoodCard } from '@/model/records'

/** Raised when the disclaimer changes so much that parents have to accept it again. */
export const DISCLAIMER_VERSION = 1

export type PersistedSettings = {
  /**
   * The version number that was accepted, not a yes or no; 0 means none so far.
   */
  acceptedDisclaimer: number
  /**
   * Null until a language has been chosen.
   */
  selectedLanguage: Language | null
  seenFoodAgeDisclaimer: boolean
  expandOfflineBanner: boolean
  foodOfTheDay: FoodCard | null
  /** "Admins" marks an administrator. */
  cognitoGroups: string[]
  foodsOpened: number
  /** Null until the content store has answered. */
  highRiskFoodsIds: string[] | null
}

const initialState: PersistedSettings = {
  acceptedDisclaimer: 0,
  selectedLanguage: null,
  seenFoodAgeDisclaimer: false,
  expandOfflineBanner: true,
  foodOfTheDay: null,
  cognitoGroups: [],
  foodsOpened: 0,
  highRiskFoodsIds: null,
}

const settingsSlice = createSlice({
  name: 'persistedSettings',
  initialState,
  reducers: {
    setExpandOfflineBanner: (state, { payload }: PayloadAction<boolean>) => {
      state.expandOfflineBanner = payload
    },
    setAcceptedDisclaimer: (state, { payload }: PayloadAction<number>) => {
      state.acceptedDisclaimer = payload
    },
    setSelectedLanguage: (state, { payload }: PayloadAction<Language>) => {
      state.selectedLanguage = payload
    },
    setSeenFoodAgeDisclaimer: (state, { payload }: PayloadAction<boolean>) => {
      state.seenFoodAgeDisclaimer = payload
    },
    setFoodOfTheDay: (state, { payload }: PayloadAction<FoodCard>) => {
      state.foodOfTheDay = payload
    },
    setCognitoGroups: (state, { payload }: PayloadAction<string[]>) => {
      state.cognitoGroups = payload
    },
    setFoodsOpened: (state, { payload }: PayloadAction<number>) => {
      state.foodsOpened = payload
    },
    increaseFoodsOpened: (state) => {
      state.foodsOpened += 1
    },
    setHighRiskFoodsIds: (state, { payload }: PayloadAction<string[]>) => {
      state.highRiskFoodsIds = payload
    },
    // Returns a new state instead of editing the draft, so everything goes back at once, the
    // language and the accepted disclaimer included.
    resetPersistedSettings: () => initialState,
  },
})

export const settingsReducer = settingsSlice.reducer
export const {
  setExpandOfflineBanner,
  setAcceptedDisclaimer,
  setSelectedLanguage,
  setSeenFoodAgeDisclaimer,
  setFoodOfTheDay,
  setCognitoGroups,
  setFoodsOpened,
  increaseFoodsOpened,
  setHighRiskFoodsIds,
  resetPersistedSettings,
} = settingsSlice.actions

type State = { persistedSettings: PersistedSettings }

/**
 * Only the exact version counts. With version 1, a stored 0 gives false and 1 gives true; once the
 * constant is 2, a stored 1 gives false again.
 */
export const hasAcceptedDisclaimerSelector = (state: State) =>
  state.persistedSettings.acceptedDisclaimer === DISCLAIMER_VERSION
export const selectedLanguageSelector = ({ persistedSettings }: State): Language | null =>
  persistedSettings.selectedLanguage
export const hasSeenFoodDisclaimerSelector = (state: State) => state.persistedSettings.seenFoodAgeDisclaimer
export const selectIsAdmin = (state: State) => state.persistedSettings.cognitoGroups.includes('Admins')
export const selectFoodsOpened = (state: State) => state.persistedSettings.foodsOpened
/**
 * Tells "not answered yet" from "answered with none": null gives false, an empty list gives true.
 * selectHighRiskFoodsIds returns an empty list for both.
 */
export const areHighRiskFoodsKnown = (state: State) => state.persistedSettings.highRiskFoodsIds !== null
/**
 * One shared array, because a new [] on each call would look like a change to useSelector and draw
 * the component again.
 */
const NONE: string[] = []
export const selectHighRiskFoodsIds = (state: State) => state.persistedSettings.highRiskFoodsIds ?? NONE
