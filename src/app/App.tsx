/*
 * Starts the app in stages and mounts everything that lives beside the screens. Loading the module
 * creates the store and holds the splash screen; `Root` then waits for the fonts and the saved
 * navigation state. After that the persist gate waits for the stored Redux state and runs
 * `beforeLift`, and only then do the navigator and the overlays mount. The navigator's ready call
 * sets off the remaining work.
 */
import * as SplashScreen from 'expo-splash-screen'
import { StatusBar } from 'expo-status-bar'
import { useCallback, useEffect, useState } from 'react'
import { AppState, StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { MilestonePopup } from '@/common/milestones/MilestonePopup'
import { navigationRef } from '@/core/navigation/navigate'
import { captureException, registerNavigation, wrapRoot } from '@/core/reports'
import { persistor as writer } from '@/core/store'
import { DialogHost, fastStorage, GestureRoot, onNewSession } from '@/platform'
import { CustomToast, FullScreenLoadingIndicator, Loading, OverlayHost, ThemeProvider } from '@/ui'
import { LoadingModal } from './LoadingModal'
import { AppNavigator } from './navigation/AppNavigator'
import { openWaitingErrorAuth } from './navigation/errorAuth'
import { NAVIGATION_PERSISTENCE_KEY, useNavigationPersistence } from './navigation/savedState'
import { BrazeInitializer, PostHogInitializer } from './reporters'
import { ActiveBabyDobInitializer, FlagsInitializer, FoodOfTheDayInitializer } from './StateKeepers'
import {
  afterStart,
  beforeFirstScreen,
  besideStart,
  forgetHalfSignIn,
  loadFonts,
  loadLanguage,
  loadToday,
  onceDrawn,
} from './startUp'
import { createAppStore } from './store/create'

const { store, persistor } = createAppStore()
beforeFirstScreen()
// Asked for while the module loads, because by the time an effect ran the splash screen might
// already have gone. A refusal is ignored, as the app can start without it.
SplashScreen.preventAutoHideAsync().catch(() => {})
SplashScreen.setOptions({ fade: true, duration: 200 })

/** The stored state is there, and no screen yet. The first one comes whole: its texts, its tabs and what they hold. */
async function beforeLift(): Promise<void> {
  // Runs after the stored state has been read and before any screen can act on it. The gate shows
  // `Opening` until this function's promise settles.
  forgetHalfSignIn(store)
  await Promise.all([loadLanguage(), loadToday()])
}

function useStartUp(): boolean {
  const [isAppLoaded, setIsAppLoaded] = useState(false)
  useEffect(() => {
    besideStart()
    // `besideStart` isn't waited for; only the fonts hold back the first render of the app.
    void loadFonts().then(() => setIsAppLoaded(true))
  }, [])
  return isAppLoaded
}

/** A phone may end the app at any moment once it is out of sight. */
function useWriteWhenLeaving() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // Any state but `active` counts, so on iOS the brief `inactive` already starts the write.
      if (state !== 'active') void writer.flush()
    })
    return () => subscription.remove()
  }, [])
}

const Opening = () => (
  <View style={styles.opening}>
    <Loading size="large" />
  </View>
)

const Root = () => {
  const isAppLoaded = useStartUp()
  useWriteWhenLeaving()
  useEffect(() => onNewSession(writer.stop), [])
  const { initialNavigationState, isRestored, onNavigationStateChange } = useNavigationPersistence(
    fastStorage,
    NAVIGATION_PERSISTENCE_KEY,
  )
  // Both are needed before the navigator mounts: text is drawn in the loaded fonts, and a
  // navigator takes its initial state only once, so a state restored later would be ignored.
  const isReady = isAppLoaded && isRestored

  // An effect runs after the render is committed, so the splash screen goes only once the tree
  // below has replaced the loading indicator.
  useEffect(() => {
    if (!isReady) return
    SplashScreen.hideAsync().catch(captureException)
  }, [isReady])

  // Waits for the navigator because `navigationRef` is of use only once there is one. The empty
  // dependency list keeps the callback the same between renders.
  const onNavigatorReady = useCallback(() => {
    registerNavigation(navigationRef)
    openWaitingErrorAuth()
    onceDrawn(afterStart)
  }, [])

  // Hooks must stay above this return, as React needs the same ones in each render. The indicator
  // stands outside both providers and can't read the store.
  if (!isReady) return <FullScreenLoadingIndicator />
  return (
    <Provider store={store}>
      <ThemeProvider>
        <PersistGate persistor={persistor} loading={<Opening />} onBeforeLift={beforeLift}>
          <FlagsInitializer />
          <FoodOfTheDayInitializer />
          <ActiveBabyDobInitializer />
          <PostHogInitializer />
          <BrazeInitializer />
          <GestureRoot style={styles.fill}>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <StatusBar />
              <AppNavigator
                initialState={initialNavigationState}
                onStateChange={onNavigationStateChange}
                onReady={onNavigatorReady}
              />
              <CustomToast />
              <OverlayHost />
              <MilestonePopup />
              <LoadingModal />
              <DialogHost />
            </SafeAreaProvider>
          </GestureRoot>
        </PersistGate>
      </ThemeProvider>
    </Provider>
  )
}

export const App = wrapRoot(Root)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  opening: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
