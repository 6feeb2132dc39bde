import { getHighRiskFoodsIds } from '@/content/keptInSettings'
import {
  captureException,
  initAnalytics,
  initAnalyticsAppReady,
  initCrashReporting,
  initScreenRecording,
} from '@/core/reports'
import { untilAnswered } from '@/core/rest'
import { resetAuth, resetUser } from '@/core/session'
import type { AppStore } from '@/core/store'
import { i18n, loadTexts } from '@/i18n'
import { playInSilentMode, whenIdle } from '@/platform'
import { checkVersion } from './checkVersion'
import { fonts } from './fonts'

/** Before the first component. */
export function beforeFirstScreen(): void {
  initScreenRecording()
  initCrashReporting()
}

/** A sign-in that was cut short left its tokens but no baby, and the tabs are nothing without one. */
export function forgetHalfSignIn({ getState, dispatch }: Pick<AppStore, 'dispatch' | 'getState'>): void {
  const { auth, babies } = getState()
  if (!auth.idToken || babies.activeBabyId) return
  dispatch(resetUser())
  dispatch(resetAuth())
}

/** Which language is shown is known once the stored state is there. No screen is drawn without its texts. */
export const loadLanguage = (): Promise<void> =>
  new Promise((resolve) => void untilAnswered(() => loadTexts(i18n.locale), resolve))

/** Ends in every outcome: a missing font keeps no parent out. */
export const loadFonts = (): Promise<void> => fonts.catch(captureException)

export function besideStart(): void {
  initAnalytics()
  playInSilentMode().catch(captureException)
}

export function afterStart(store: Pick<AppStore, 'dispatch'>): void {
  void initAnalyticsAppReady()
  store.dispatch(checkVersion())
  // Reading from the content store loads its large client, which would keep the first screen waiting.
  whenIdle(() => void untilAnswered(() => store.dispatch(getHighRiskFoodsIds()).unwrap()))
  // Whoever chooses the other language sees it at once. What fails here is loaded when it is chosen.
  whenIdle(() => void loadTexts(i18n.locale === 'en' ? 'es' : 'en').catch(() => {}))
}
