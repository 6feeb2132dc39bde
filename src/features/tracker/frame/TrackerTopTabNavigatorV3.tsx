import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { StyleSheet, View } from 'react-native'
import { lazyScreen, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text, WalkthroughProvider } from '@/ui'
import { LogEditing } from '../editing/LogEditing'
import { NewLog } from './NewLog'
import { TabBarV3 } from './TabBarV3'

const Tabs = createBottomTabNavigator()

const tabs = [
  {
    name: Routes.trackerScreenV3,
    title: 'tastara.tracker.tabs.calendar',
    Icon: CalendarDays,
    component: lazyScreen(() => import('../day/TrackerScreenV3').then((module) => module.TrackerScreenV3)),
  },
] as const

/** What the baby ate, how it went, and all of it found again. */
export function TrackerTopTabNavigatorV3() {
  useLanguage()
  return (
    <WalkthroughProvider section="tracker">
      <LogEditing>
        <View style={styles.page}>
          <View style={styles.head}>
            <Text accessibilityRole="header" tx="pageTitle.tracker" style={styles.title} />
          </View>
          <Tabs.Navigator
            backBehavior="none"
            tabBar={(bar) => <TabBarV3 {...bar} />}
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
