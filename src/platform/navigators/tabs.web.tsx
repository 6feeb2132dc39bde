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
import { StyleSheet, View } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { Page } from './Page.web'
import { TabBar } from './TabBar.web'

type TabPageProps = {
  page: Descriptor<BottomTabNavigationOptions, BottomTabNavigationProp<ParamListBase>, RouteProp<ParamListBase>>
  isOpen: boolean
}

const TabPage = memo(({ page, isOpen }: TabPageProps) => {
  const { navigation, route, options, render } = page
  const { headerShown, header, sceneStyle } = options
  const layout = useSafeAreaFrame()
  return (
    <Page
      navigation={navigation}
      route={route}
      isOpen={isOpen}
      header={headerShown && header ? () => header({ layout, navigation, route, options }) : undefined}
      style={[sceneStyle, !isOpen && styles.behind]}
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
  if (!seen.includes(open)) setSeen([...seen, open])

  const bar = tabBar({ state, descriptors, navigation, insets })
  const isBarAbove = descriptors[open]?.options.tabBarPosition === 'top'
  return render(
    <View style={styles.tabs}>
      {isBarAbove ? bar : null}
      <div style={PAGES}>
        {state.routes.map(({ key }) => {
          const page = descriptors[key]
          const isMounted = seen.includes(key) || page?.options.lazy === false
          return page && isMounted && <TabPage key={key} page={page} isOpen={key === open} />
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
  // Still drawn, so that it's there at once and where its parent left it.
  behind: { zIndex: -1, pointerEvents: 'none' },
})
