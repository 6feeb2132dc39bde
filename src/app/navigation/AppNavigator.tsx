/*
 * Sets up the navigation container around the whole app and switches its parts by whether somebody
 * is signed in. The hooks run in the component that draws the container, so they stand outside its
 * context. The root stack is drawn in both states, while the link handler, the open sheets and the
 * address table come and go with the session.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerProps,
  type NavigationContainerRef,
} from '@react-navigation/native'
import type { Ref } from 'react'
import { navigationRef } from '@/core/navigation/navigate'
import { isLoggedInSelector } from '@/core/session'
import { useAppSelector } from '@/core/store'
import { FullScreenLoadingIndicator, OpenSheets, SheetHost } from '@/ui'
import { useNetworkStatus } from '../useNetworkStatus'
import { useRetryNow } from '../useRetryNow'
import { linking } from './addresses'
import { canExit, useBackButtonHandler } from './backButton'
import { useBackBeforeSignIn, useEscapeFromModals, useFreshHistory, useKeptFocus, useSpokenPages } from './browser'
import { DeepLinkHandler } from './DeepLinkHandler'
import { AppStack } from './RootStack'

/** What shows between two pages. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#FFFFFF' } }

/**
 * The parent may set these three alone; the rest of the container's setup is decided here.
 */
type Props = Pick<NavigationContainerProps, 'initialState' | 'onStateChange' | 'onReady'>

export const AppNavigator = (props: Props) => {
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  useNetworkStatus()
  useRetryNow()
  useFreshHistory(isLoggedIn)
  useBackBeforeSignIn(isLoggedIn)
  useBackButtonHandler(canExit)
  useEscapeFromModals()
  useKeptFocus()
  useSpokenPages()
  // The given props are spread first, so none can replace what follows. Without `linking`,
  // addresses don't choose a screen while nobody is signed in. The null branches keep the place of
  // `AppStack` among its siblings, so it isn't mounted anew when the session changes.
  return (
    <NavigationContainer
      {...props}
      theme={theme}
      ref={navigationRef as Ref<NavigationContainerRef<object>>}
      navigationInChildEnabled
      linking={isLoggedIn ? linking : undefined}
      documentTitle={{ enabled: false }}
      fallback={<FullScreenLoadingIndicator />}
    >
      <SheetHost>
        {isLoggedIn ? <DeepLinkHandler /> : null}
        <AppStack />
        {isLoggedIn ? <OpenSheets /> : null}
      </SheetHost>
    </NavigationContainer>
  )
}
