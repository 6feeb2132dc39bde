import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native'
import { startTransition, useEffect, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DEFAULT_TAB_NAVIGATOR_CONFIG } from '@/core/navigation/options'
import { Routes } from '@/core/navigation/routes'
import { TabScrollProvider } from '@/core/navigation/scroll'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { setFirstTabDrawn, useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { createTabNavigator } from '@/platform/navigators'
import { getColor, UpperEdge, WalkthroughProvider } from '@/ui'
import { onceDrawn } from '../../startUp'
import { useIdentifyUser } from '../../useIdentifyUser'
import { inBoundary } from '../ScreenBoundary'
import { ProfileNavigator } from '../stacks'
import { BesideTabs } from './BesideTabs'
import { TabHeader } from './TabHeader'
import { tabs } from './table'
import { isTabBarHidden } from './visibility'

const Tabs = createTabNavigator()

const BAR = 70
/** Lines are 2 wide elsewhere. */
const OPEN_LINE = 2.6

const LOOKS = {
  ...DEFAULT_TAB_NAVIGATOR_CONFIG,
  tabBarBackground: UpperEdge,
  tabBarHideOnKeyboard: true,
  // Five words side by side have no room to grow.
  tabBarAllowFontScaling: false,
  tabBarActiveTintColor: getColor('primary'),
  tabBarInactiveTintColor: getColor('gray-300'),
  // On the smallest phones a long word needs the margins too.
  tabBarLabelStyle: { fontFamily: 'SofiaPro-Medium', fontSize: 12, marginTop: 4, marginHorizontal: -5 },
} as const

/** The other tabs are made ready once the open one has been drawn: a press finds them there, and no start waits for them. */
function useIsDrawn(): boolean {
  const dispatch = useAppDispatch()
  const [isDrawn, setIsDrawn] = useState(false)
  useEffect(() => {
    let isOpen = true
    onceDrawn(() => {
      if (!isOpen) return
      dispatch(setFirstTabDrawn(true))
      startTransition(() => setIsDrawn(true))
    })
    return () => {
      isOpen = false
      dispatch(setFirstTabDrawn(false))
    }
  }, [dispatch])
  return isDrawn
}

/** What a signed-in parent lives in: five tabs with a button, and the profile, which the header's baby opens. */
export const TabNavigator = () => {
  const { bottom } = useSafeAreaInsets()
  useLanguage()
  const isDrawn = useIsDrawn()
  useIdentifyUser()

  const barOf = (route: RouteProp<Record<string, object | undefined>>) =>
    isTabBarHidden(getFocusedRouteNameFromRoute(route))
      ? ({ display: 'none' } as const)
      : { height: BAR + bottom, paddingBottom: bottom, paddingTop: 6 }

  return (
    <TabScrollProvider>
      <Tabs.Navigator initialRouteName={Routes.home} screenOptions={LOOKS} screenLayout={inBoundary}>
        {tabs.map(({ name, component, tabName, label, Icon, OpenIcon = Icon, lazy }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            listeners={{ tabPress: () => trackPostHog(POSTHOG_EVENTS.navTabClicked, { tabName }) }}
            options={({ route }) => ({
              lazy: lazy || !isDrawn,
              title: translate(label),
              // Left to itself iOS says "tab, 2 of 6", in English and counting the profile.
              tabBarAccessibilityLabel: translate(label),
              headerShown: true,
              header: () => <TabHeader route={route} />,
              tabBarIcon: ({ focused, ...look }) =>
                focused ? <OpenIcon {...look} strokeWidth={OPEN_LINE} /> : <Icon {...look} />,
              tabBarStyle: barOf(route),
            })}
          />
        ))}
        <Tabs.Screen
          name={Routes.profile}
          component={ProfileNavigator}
          options={({ route }) => ({
            lazy: !isDrawn,
            tabBarButton: () => null,
            tabBarItemStyle: { display: 'none' },
            tabBarStyle: barOf(route),
          })}
        />
      </Tabs.Navigator>
      {isDrawn && <BesideTabs />}
      {/* The tour of the tabs has no steps yet. */}
      <WalkthroughProvider section="navigation" />
    </TabScrollProvider>
  )
}
