import { loadAsync } from 'expo-font'
import { playInSilentMode } from '@/platform'
import { customFontsToLoad } from '@/ui'
import { captureException, initAnalytics, initCrashReporting, initScreenRecording } from './reports'
import type { AppStore } from './store'
import { getHighRiskFoodsIds } from './store/settings/actions'

/** Before the first component. */
export function beforeFirstScreen(): void {
  initScreenRecording()
  initCrashReporting()
}

/** Ends in every outcome: a missing font keeps no parent out. */
export const loadFonts = (): Promise<void> => loadAsync(customFontsToLoad).catch(captureException)

export function besideStart(store: Pick<AppStore, 'dispatch'>): void {
  initAnalytics()
  playInSilentMode().catch(captureException)
  store.dispatch(getHighRiskFoodsIds())
}
