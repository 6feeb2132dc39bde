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

/** Ends in every outcome: a missing font or a silent analytics service never keeps a parent out. */
export async function loadFontsAndAnalytics(): Promise<void> {
  const fonts = loadAsync(customFontsToLoad)
  try {
    await Promise.all([initAnalytics(), fonts])
  } catch (error) {
    captureException(error)
  }
}

export function besideStart(store: Pick<AppStore, 'dispatch'>): void {
  playInSilentMode().catch(captureException)
  store.dispatch(getHighRiskFoodsIds())
}
