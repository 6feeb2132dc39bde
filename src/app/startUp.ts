import { getHighRiskFoodsIds } from '@/content/keptInSettings'
import { openScreensLoaded } from '@/core/navigation'
import {
  captureException,
  initAnalytics,
  initAnalyticsAppReady,
  initCrashReporting,
  initScreenRecording,
} from '@/core/reports'
import { untilAnswered, whenAnswered } from '@/core/rest'
import { isLoggedInSelector, resetAuth, resetUser } from '@/core/session'
import { type AppStore, store } from '@/core/store'
import { loadHome } from '@/features/home/homes'
import { i18n, loadTexts } from '@/i18n'
import { playInSilentMode } from '@/platform'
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

/** For what has to wait until the first screen shows all that it has asked for. */
export const onceDrawn = (work: () => void): void => void openScreensLoaded().then(() => whenAnswered(work))

/**
 * Whoever is signed in comes to Today. After a sign-in the screen is on its way while the tabs are still being made. It
 * tells of a failure itself, and tries again.
 */
export async function loadToday(): Promise<void> {
  const load = () => loadHome().catch(() => {})
  const isSignedIn = () => isLoggedInSelector(store.getState())
  if (isSignedIn()) return load()
  const stop = store.subscribe(() => {
    if (!isSignedIn()) return
    stop()
    void load()
  })
}

/** Ends in every outcome: a missing font keeps no parent out. */
export const loadFonts = (): Promise<void> => fonts.catch(captureException)

export function besideStart(): void {
  initAnalytics()
  playInSilentMode().catch(captureException)
}

export function afterStart(): void {
  void initAnalyticsAppReady()
  store.dispatch(checkVersion())
  untilAnswered(() => store.dispatch(getHighRiskFoodsIds()).unwrap())
  // Whoever chooses the other language sees it at once. What fails here is loaded when it is chosen.
  loadTexts(i18n.locale === 'en' ? 'es' : 'en').catch(() => {})
}
