/*
 * Builds the bottom tabs from the `TABS` table and adds the profile as a tab without a button.
 * Each rendering picks a tab's component by the Orvanta version, while the options are worked out
 * from the route, so that the screen focused inside a tab can hide the bar. The whole tree stands
 * within `TabScrollProvider`, which gives tab pages and headers the same scroll offsets. User data
 * and the migration offer are mounted beside the navigator, so they stay whichever tab is open.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import BookOpenText from 'lucide-react-native/icons/book-open-text'
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import House from 'lucide-react-native/icons/house'
import Search from 'lucide-react-native/icons/search'
import type { ComponentType } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { screens as account } from '@/account/screens'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useOrvantaVersion } from '@/core/rest'
import { screens as foods } from '@/features/foods/screens'
import { MigrationOffer } from '@/features/guided-path/screens'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { getColor } from '@/ui'
import { useRefreshUserData } from '../../useRefreshUserData'
import { DEFAULT_TAB_NAVIGATOR_CONFIG } from '../options'
import { PlainScreen } from '../PlainScreen'
import { type RouteId, Routes } from '../routes'
import { TabScrollProvider } from './scroll'
import { TabHeader } from './TabHeader'
import { isTabBarHidden } from './visibility'

const Tabs = createBottomTabNavigator()

type Tab = {
  name: RouteId
  /** What product analytics calls it. */
  tabName: string
  /**
   * A key and not a text: it is translated when the options are worked out, so this table holds
   * for every language.
   */
  label: TranslationKey
  Icon: ComponentType<{ color?: string; size?: number }>
  /**
   * Shown when the version is 'v3'; any other value gives `older`.
   */
  current: ComponentType<object>
  older: ComponentType<object>
  lazy?: boolean
}

/**
 * The buttons stand in this order. Foods is the one tab whose two components differ here.
 */
const TABS: readonly Tab[] = [
  { name: Routes.home, tabName: 'Home', label: 'common.today', Icon: House, current: PlainScreen, older: PlainScreen },
  {
    name: Routes.foods,
    tabName: 'Foods',
    label: 'common.foods',
    Icon: Carrot,
    current: foods.foodsV3,
    older: PlainScreen,
  },
  {
    name: Routes.library,
    tabName: 'Guides',
    label: 'library.library',
    Icon: BookOpenText,
    current: PlainScreen,
    older: PlainScreen,
  },
  {
    name: Routes.recipesTabs,
    tabName: 'Meals',
    label: 'common.recipes',
    Icon: CookingPot,
    current: PlainScreen,
    older: PlainScreen,
    lazy: true,
  },
  {
    name: Routes.exploreTab,
    tabName: 'Search',
    label: 'explore.search',
    Icon: Search,
    current: PlainScreen,
    older: PlainScreen,
  },
]

const BAR = 70

/** A component of its own, so that new logs don't draw the tabs again. */
const UserData = () => {
  useRefreshUserData()
  return null
}

export const TabNavigator = () => {
  useLanguage()
  const { bottom } = useSafeAreaInsets()
  // When this changes, the foods tab gets another component under the same route name, so React
  // mounts its content afresh and local state in it is lost.
  const isCurrent = useOrvantaVersion() === 'v3'
  // The bottom inset is added to the height and taken up again as padding, so the buttons keep
  // their room on each phone. With an inset of 34 the bar is 104 high, and 104 - 34 - 6 leaves 64
  // for icon and label; with none it is 70 high and leaves the same 64.
  const barStyle = { height: BAR + bottom, paddingBottom: bottom, paddingTop: 6 }
  return (
    <TabScrollProvider>
      <Tabs.Navigator
        initialRouteName={Routes.home}
        screenOptions={{
          ...DEFAULT_TAB_NAVIGATOR_CONFIG,
          lazy: false,
          tabBarHideOnKeyboard: true,
          tabBarActiveTintColor: getColor('primary'),
          tabBarInactiveTintColor: getColor('gray-300'),
          tabBarLabelStyle: { fontFamily: 'SofiaPro-Medium', fontSize: 12, marginTop: 4 },
        }}
      >
        {TABS.map(({ name, tabName, label, Icon, current, older, lazy }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={isCurrent ? current : older}
            listeners={{ tabPress: () => trackPostHog(POSTHOG_EVENTS.navTabClicked, { tabName }) }}
            options={({ route }) => ({
              lazy,
              title: translate(label),
              headerShown: true,
              // Drawn only because `headerShown` is true just above; the shared options switch
              // headers off, which is why the profile has none.
              header: () => <TabHeader route={route} />,
              // The navigator hands in the active or the inactive tint from `screenOptions`, so an
              // icon needn't know whether its tab is open.
              tabBarIcon: ({ color, size }) => <Icon color={color} size={size} />,
              tabBarStyle: isTabBarHidden(getFocusedRouteNameFromRoute(route)) ? { display: 'none' } : barStyle,
            })}
          />
        ))}
        <Tabs.Screen
          name={Routes.profile}
          component={account.profile}
          options={({ route }) => ({
            // The profile can be opened by its route and keeps the bar below it, but has nothing
            // to press there. The button draws nothing, and the hidden item leaves no gap for a
            // sixth one.
            tabBarButton: () => null,
            tabBarItemStyle: { display: 'none' },
            tabBarStyle: isTabBarHidden(getFocusedRouteNameFromRoute(route)) ? { display: 'none' } : barStyle,
          })}
        />
      </Tabs.Navigator>
      <UserData />
      <MigrationOffer />
    </TabScrollProvider>
  )
}
