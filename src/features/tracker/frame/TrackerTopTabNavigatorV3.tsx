import CalendarDays from 'lucide-react-native/icons/calendar-days'
import Clock from 'lucide-react-native/icons/clock'
import Heart from 'lucide-react-native/icons/heart'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { lazyScreen, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useGetBookmarksForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getCalendarKey } from '@/model/days'
import { createTabNavigator } from '@/platform/navigators'
import { aeroTheme, Text, WalkthroughProvider } from '@/ui'
import { LogEditing } from '../editing/LogEditing'
import { setCalendarKey } from '../state'
import { ExportLogsActionV3 } from './ExportLogsActionV3'
import { NewLog } from './NewLog'
import { TabBarV3 } from './TabBarV3'

const Tabs = createTabNavigator()

const tabs = [
  {
    name: Routes.trackerScreenV3,
    title: 'tastara.tracker.tabs.calendar',
    Icon: CalendarDays,
    component: lazyScreen(() => import('../day/TrackerScreenV3').then((module) => module.TrackerScreenV3)),
  },
  {
    name: Routes.favourites,
    title: 'tastara.tracker.tabs.favorites',
    Icon: Heart,
    component: lazyScreen(() =>
      import('../lists/TrackerFavouritesScreenV3').then((module) => module.TrackerFavouritesScreenV3),
    ),
  },
  {
    name: Routes.reactions,
    title: 'tastara.tracker.tabs.reactions',
    Icon: TriangleAlert,
    component: lazyScreen(() =>
      import('../lists/TrackerReactionsScreenV3').then((module) => module.TrackerReactionsScreenV3),
    ),
  },
  {
    name: Routes.bookmarks,
    title: 'tastara.tracker.tabs.tryLater',
    Icon: Clock,
    component: lazyScreen(() =>
      import('../lists/TrackerBookmarksScreenV3').then((module) => module.TrackerBookmarksScreenV3),
    ),
  },
] as const

/** Reports each visit to the foods for later, but not the return from a page that was opened there. */
function useReportedTabs() {
  const { currentData: foodIds = [] } = useGetBookmarksForBabyQuery(useAppSelector(selectActiveBabyId))
  const last = useRef<string>(Routes.trackerScreenV3)
  return {
    state: ({ data: { state } }: { data: { state: { index: number; routes: readonly { name: string }[] } } }) => {
      const name = state.routes[state.index]?.name ?? last.current
      if (name === Routes.bookmarks && last.current !== name) {
        trackPostHog(POSTHOG_EVENTS.trackerTryLaterClicked, { numberFoods: foodIds.length })
      }
      last.current = name
    },
  }
}

/** What the baby ate, how it went, and all of it found again. */
export function TrackerTopTabNavigatorV3() {
  const dispatch = useAppDispatch()
  const listeners = useReportedTabs()
  useLanguage()
  // It always opens on today, also when the app has been running since yesterday.
  useLayoutEffect(() => void dispatch(setCalendarKey(getCalendarKey())), [dispatch])
  return (
    <WalkthroughProvider section="tracker">
      <LogEditing>
        <View style={styles.page}>
          <View style={styles.head}>
            <Text accessibilityRole="header" tx="pageTitle.tracker" style={styles.title} />
            <ExportLogsActionV3 />
          </View>
          <Tabs.Navigator
            backBehavior="none"
            tabBar={(bar) => <TabBarV3 {...bar} />}
            screenListeners={listeners}
            screenOptions={{ headerShown: false, tabBarPosition: 'top', sceneStyle: styles.scene }}
          >
            {tabs.map(({ name, title, Icon, component }) => (
              <Tabs.Screen
                key={name}
                name={name}
                component={component}
                options={{
                  title: translate(title),
                  tabBarIcon: ({ color, size }) => <Icon size={size} color={color} />,
                }}
              />
            ))}
          </Tabs.Navigator>
          <NewLog />
        </View>
      </LogEditing>
    </WalkthroughProvider>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  title: { ...text.bold['2xl'], flex: 1, color: colors.brandPrimary },
  scene: { backgroundColor: colors.backgroundPrimary },
})
