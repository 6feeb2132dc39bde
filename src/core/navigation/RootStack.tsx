/*
 * Lays out the root of the app's navigation: sign-in, tabs and error pages, the food page, and the
 * tables of pages, modals and flows. Groups exist for their options: what a group sets wins over
 * the navigator's `screenOptions`, and what a screen sets wins over its group. The session decides
 * only the first route, while the version of the experience decides how a food is presented. Every
 * screen is drawn inside a boundary of its own through `screenLayout`.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'
import { Platform } from 'react-native'
import { screens as account } from '@/account/screens'
import { isLoggedInSelector } from '@/account/session'
import { useOrvantaVersion } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { screens as foods } from '@/features/foods/screens'
import { settings } from '@/platform'
import { lazyScreen } from './lazyScreen'
import { DEFAULT_STACK_NAVIGATOR_OPTIONS, SCREEN_ANIMATION } from './options'
import { flows, modals, pages } from './rootScreens'
import { Routes } from './routes'
import { inBoundary } from './ScreenBoundary'
import { ErrorAuthScreen, ErrorScreen } from './screens/ErrorScreens'
import { TabNavigator } from './tabs/TabNavigator'

const Stack = createNativeStackNavigator()
/**
 * The gallery's code is fetched only when its screen is first opened. The module exports it by
 * name, so the promise is mapped to the component that `lazyScreen` expects.
 */
const GalleryScreen = lazyScreen(() => import('@/ui/gallery').then((module) => module.GalleryScreen))

/** The list dialog lets the page below show through on Android, where a modal covers everything. */
const OVER_THE_PAGE =
  Platform.OS === 'android'
    ? ({ presentation: 'transparentModal', fullScreenGestureEnabled: true } as const)
    : ({ presentation: 'modal' } as const)

/** Each food has a page of its own: going back from one that a text links to leads to the page with the link. */
const foodOf = ({ params }: { params?: { params?: { id?: string } } }) => params?.params?.id

export const AppStack = () => {
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  // Later sign-ins and sign-outs move by navigation, not by another first route.
  const [initialRoute] = useState(isLoggedIn ? Routes.tabs : Routes.auth)
  // Only 'v3' shows a food as a card; any other value, also one that isn't there yet, gives a
  // modal.
  const isCurrent = useOrvantaVersion() === 'v3'
  // A food's id lies one level down, in the params for the screen inside: `{ params: { id: 'pear'
  // } }` gives 'pear' to `getId`, and params without it give undefined. The group of `pages`
  // leaves out the default options, so these have a header with an empty title on Android and none
  // elsewhere.
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={SCREEN_ANIMATION} screenLayout={inBoundary}>
      <Stack.Group screenOptions={DEFAULT_STACK_NAVIGATOR_OPTIONS}>
        <Stack.Screen name={Routes.auth} component={account.auth} />
        <Stack.Screen name={Routes.tabs} component={TabNavigator} />
        <Stack.Screen name={Routes.Error} component={ErrorScreen} />
        <Stack.Screen name="ErrorAuth" component={ErrorAuthScreen} />
      </Stack.Group>
      <Stack.Group screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, presentation: isCurrent ? 'card' : 'modal' }}>
        <Stack.Screen name={Routes.food} component={foods.food} getId={foodOf} />
      </Stack.Group>
      <Stack.Group screenOptions={{ headerShown: Platform.OS === 'android', title: '' }}>
        {pages.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
      </Stack.Group>
      <Stack.Group screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, presentation: 'modal' }}>
        {modals.map((screen) => (
          <Stack.Screen
            key={screen.name}
            {...screen}
            options={screen.name === Routes.recipesAddToListModal ? OVER_THE_PAGE : undefined}
          />
        ))}
      </Stack.Group>
      <Stack.Group screenOptions={{ headerShown: false, presentation: 'card' }}>
        {flows.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
        {settings.GALLERY ? <Stack.Screen name="gallery" component={GalleryScreen} /> : null}
      </Stack.Group>
    </Stack.Navigator>
  )
}
