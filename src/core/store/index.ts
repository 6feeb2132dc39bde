export { store } from './access'
export type { AppDispatch, AppStore, RootState } from './create'
export { useAppDispatch, useAppSelector } from './hooks'
export { selectActiveBabyId, selectIsBusy } from './selectors'
export {
  DISCLAIMER_VERSION,
  type PersistedSettings,
  selectedLanguageSelector,
  setCognitoGroups,
  setSelectedLanguage,
} from './settingsSlice'
export { setHeaderTrayVisible, setIsBusy, setOffline } from './uiSlice'
