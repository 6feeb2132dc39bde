/*
 * Lays out a tracker page: the given head, the UnsavedStrip, a tab navigator with its pills on
 * top, and the plus button over them. Tabs arrive as data and become the screens of one navigator.
 * Once the platform is idle, the code of each tab is loaded ahead, and a failure of that early
 * load is ignored. The walkthrough provider surrounds the page because the tour's steps sit in the
 * tab bar and in the plus button.
 */
import { type ComponentProps, type ComponentType, type ReactNode, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { UnsavedStrip } from '@/common/logging/outbox/besideTabs'
import type { LazyScreen, ScreenOf } from '@/core/navigation'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { whenIdle } from '@/platform'
import { createTabNavigator } from '@/platform/navigators'
import { aeroTheme, WalkthroughProvider } from '@/ui'
import { useToday } from '../day/useToday'
import { NewLog, type NewLogProps } from './NewLog'
import { TabBar } from './TabBar'

const Tabs = createTabNavigator()

/**
 * One tab as data. The name is both route name and React key, so it must be unique in the list;
 * the title is translated at render.
 */
export interface TrackerTab {
  name: ScreenOf<'tracker'>
  title: TranslationKey
  Icon: ComponentType<{ size: number; color: string }>
  /**
   * Has to offer load() besides being a component, as the frame calls it ahead of the first visit.
   */
  component: LazyScreen<object>
}

interface TrackerFrameProps {
  head: ReactNode
  /**
   * Should be the same array from render to render: the early loading depends on it and would be
   * scheduled again for each new one.
   */
  tabs: readonly TrackerTab[]
  newLog: NewLogProps
  listeners?: ComponentProps<typeof Tabs.Navigator>['screenListeners']
}

/** What the trackers of both experiences share: tabs over one day, a tour, and the button that begins a log. */
export function TrackerFrame({ head, tabs, newLog, listeners }: TrackerFrameProps) {
  // collapsable={false} on the view keeps Android from flattening it away, which would leave this
  // ref without a native view.
  const page = useRef<View>(null)
  useLanguage()
  useToday()
  // One tap away: by then a browser may have lost its connection.
  useEffect(() => whenIdle(() => tabs.forEach(({ component }) => void component.load().catch(() => {}))), [tabs])
  return (
    <WalkthroughProvider section="tracker" page={page}>
      <View ref={page} collapsable={false} style={styles.page}>
        {head}
        <UnsavedStrip />
        <Tabs.Navigator
          backBehavior="none"
          tabBar={(bar) => <TabBar {...bar} />}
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
        <NewLog {...newLog} />
      </View>
    </WalkthroughProvider>
  )
}

const { backgroundPrimary } = aeroTheme.colors

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgroundPrimary },
  scene: { backgroundColor: backgroundPrimary },
})
