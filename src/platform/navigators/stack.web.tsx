/*
 * Keeps a stack of pages in the browser. The navigation library's router holds the state, and each
 * route with a descriptor is drawn as a `Page`; those below the open one stay mounted but hidden
 * or showing through. A press on the surrounding tab's button leads back to the first page.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import {
  createNavigatorFactory,
  type Descriptor,
  type ParamListBase,
  type RouteProp,
  type StackActionHelpers,
  StackActions,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigation,
  useNavigationBuilder,
} from '@react-navigation/native'
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack'
import { memo, useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Page } from './Page.web'

/**
 * `isOpen` marks the page on top; `isVisible` also holds for pages that show through a transparent
 * modal above them.
 */
type StackPageProps = {
  page: Descriptor<NativeStackNavigationOptions, NativeStackNavigationProp<ParamListBase>, RouteProp<ParamListBase>>
  isOpen: boolean
  isVisible: boolean
}

const isSeeThrough = (options?: NativeStackNavigationOptions) => options?.presentation === 'transparentModal'

/**
 * Drawn again by its parent only when the descriptor or one of the two flags changes.
 */
const StackPage = memo(({ page, isOpen, isVisible }: StackPageProps) => {
  const { navigation, route, options, render } = page
  const { headerShown, header, contentStyle } = options
  return (
    <Page
      navigation={navigation}
      route={route}
      isOpen={isOpen}
      header={headerShown && header ? () => header({ navigation, route, options }) : undefined}
      style={[!isOpen && (isVisible ? styles.below : styles.covered), isSeeThrough(options) && styles.seeThrough]}
      contentStyle={contentStyle}
    >
      {render()}
    </Page>
  )
})

function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props)
  // This is the navigation around the stack, not its own: `tabPress` is sent by the tab navigator
  // that holds it.
  const { addListener } = useNavigation<BottomTabNavigationProp<ParamListBase>>()

  // The open tab's button leads back to its first page, once whoever listens has heard of the press.
  useEffect(
    () =>
      addListener('tabPress', (event) => {
        // The press is announced before the switch, so a tab that is just being opened isn't
        // focused yet and keeps its pages.
        if (!navigation.isFocused()) return
        // By the next frame all listeners have run, so one registered later can still prevent the
        // return. The state is read then too, as it may have changed since the press.
        requestAnimationFrame(() => {
          const { index, key } = navigation.getState()
          if (index > 0 && !event.defaultPrevented) navigation.dispatch({ ...StackActions.popToTop(), target: key })
        })
      }),
    [addListener, navigation],
  )

  // What lies below a page that covers it isn't drawn.
  const lowest = state.routes.findLastIndex(({ key }) => !isSeeThrough(descriptors[key]?.options))
  // With a list, a detail page and a transparent modal, `lowest` is 1: the list is covered, the
  // detail page shows through and the modal is open. If every page is see-through it is -1, and
  // all stay visible.
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => {
        const page = descriptors[key]
        return page && <StackPage key={key} page={page} isOpen={index === state.index} isVisible={index >= lowest} />
      })}
    </View>,
  )
}

export const createStackNavigator = createNavigatorFactory(StackNavigator)

const styles = StyleSheet.create({
  stack: { flex: 1 },
  // Keeps its layout, so that nothing is drawn anew when it goes and comes back.
  covered: { contentVisibility: 'hidden' } as ViewStyle,
  // Out of the keyboard's reach once the modal has come up over it.
  below: { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '250ms' } as ViewStyle,
  seeThrough: { backgroundColor: 'transparent' },
})
