/*
 * A smaller persistedSettings slice whose only actions set the language and the user's groups; the
 * remaining fields keep their initial values here. It has the same slice name as the one in
 * settings/slice, so both create the same action types, such as
 * 'persistedSettings/setSelectedLanguage', and either reducer answers them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Language } from '@/i18n'

export const DISCLAIMER_VERSION = 1

export type PersistedSettings = {
  acceptedDisclaimer: number
  selectedLanguage: Language | null
  seenFoodAgeDisclaimer: boolean
  expandOfflineBanner: boolean
  foodOfTheDay: unknown
  cognitoGroups: string[]
  foodsOpened: number
  /**
   * Starts as an empty list and has no null state, unlike the field of the same name in
   * settings/slice.
   */
  highRiskFoodsIds: string[]
}

const initialState: PersistedSettings = {
  acceptedDisclaimer: 0,
  selectedLanguage: null,
  seenFoodAgeDisclaimer: false,
  expandOfflineBanner: true,
  foodOfTheDay: null,
  cognitoGroups: [],
  foodsOpened: 0,
  highRiskFoodsIds: [],
}

const settingsSlice = createSlice({
  name: 'persistedSettings',
  initialState,
  reducers: {
    setSelectedLanguage: (state, { payload }: PayloadAction<Language>) => {
      state.selectedLanguage = payload
    },
    setCognitoGroups: (state, { payload }: PayloadAction<string[]>) => {
      state.cognitoGroups = payload
    },
  },
})

export const settingsReducer = settingsSlice.reducer
export const { setSelectedLanguage, setCognitoGroups } = settingsSlice.actions

type State = { persistedSettings: PersistedSettings }
export const selectedLanguageSelector = (state: State) => state.persistedSettings.selectedLanguage
