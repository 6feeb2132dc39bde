/*
 * Draws the tab navigator in the browser on top of React Navigation's tab router. The navigator
 * remembers which tabs have been opened, derives a stage for each route from that, and hands
 * descriptor and stage to a memoized page, which turns the stage into a style and an open flag.
 * The tab bar comes from a replaceable function and stands above or below the pages, as the open
 * tab's options say.
 */
import type {
  BottomTabBarProps,
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigationProp,
  BottomTabNavigatorProps,
} from '@react-navigation/bottom-tabs'
import {
  createNavigatorFactory,
  type Descriptor,
  type ParamListBase,
  type RouteProp,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type CSSProperties, memo, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { Page } from './Page.web'
import { TabBar } from './TabBar.web'

type TabPageProps = {
  page: Descriptor<BottomTabNavigationOptions, BottomTabNavigationProp<ParamListBase>, RouteProp<ParamListBase>>
  stage: 'waiting' | 'open' | 'left'
}

const TabPage = memo(({ page, stage }: TabPageProps) => {
  const { navigation, route, options, render } = page
  const { headerShown, header, sceneStyle } = options
  const layout = useSafeAreaFrame()
  return (
    <Page
      navigation={navigation}
      route={route}
      isOpen={stage === 'open'}
      header={headerShown && header ? () => header({ layout, navigation, route, options }) : undefined}
      style={[sceneStyle, styles[stage]]}
    >
      {render()}
    </Page>
  )
})

const drawBar = (props: BottomTabBarProps) => <TabBar {...props} />

function TabNavigator({ tabBar = drawBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props)
  const insets = useSafeAreaInsets()
  const open = state.routes[state.index]?.key ?? ''
  const [seen, setSeen] = useState([open])
  // Setting state during rendering makes React render this component again before its children, so
  // no page is drawn from the outdated list. The check is what ends the repetition.
  if (!seen.includes(open)) setSeen([...seen, open])

  const bar = tabBar({ state, descriptors, navigation, insets })
  const isBarAbove = descriptors[open]?.options.tabBarPosition === 'top'
  return render(
    <View style={styles.tabs}>
      {isBarAbove ? bar : null}
      <div style={PAGES}>
        {state.routes.map(({ key }) => {
          const page = descriptors[key]
          // With tabs A, B and C, where A was opened first and B is open now, B is 'open', A is
          // 'left' and C is 'waiting'.
          const stage = key === open ? 'open' : seen.includes(key) ? 'left' : 'waiting'
          // A tab that was never opened is mounted beforehand where `lazy` is exactly false;
          // leaving it unset keeps the tab out. One that was left stays mounted and so keeps its
          // state.
          const isMounted = stage !== 'waiting' || page?.options.lazy === false
          return page && isMounted && <TabPage key={key} page={page} stage={stage} />
        })}
      </div>
      {isBarAbove ? null : bar}
    </View>,
  )
}

export const createTabNavigator = createNavigatorFactory(TabNavigator)

/** A browser that looks for a text or a focus scrolls what is hidden, but not what is clipped. */
const PAGES: CSSProperties = { position: 'relative', zIndex: 0, flex: 1, minHeight: 0, overflow: 'clip' }

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  // Laid out beforehand, so that the first press finds it ready.
  waiting: { zIndex: -1, visibility: 'hidden' } as ViewStyle,
  open: {},
  // Keeps its layout, so that nothing is drawn anew when it goes and comes back.
  left: { zIndex: -1, contentVisibility: 'hidden' } as ViewStyle,
})
