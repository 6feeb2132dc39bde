import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { DEFAULT_STACK_NAVIGATOR_OPTIONS, openAnew, SCREEN_ANIMATION, STACKS, type StackId } from '@/core/navigation'
import { useLanguage } from '@/i18n'
import { createStackNavigator } from '@/platform/navigators'
import { PAGE } from './looks'
import { inBoundary } from './ScreenBoundary'
import { type ScreenRoute, screenOf } from './screens'

/** What a navigator registers of a screen. */
export function registered(route: ScreenRoute) {
  const { component, initialParams, getId, options } = screenOf(route)
  return { name: route, component, initialParams, getId, options }
}

/** A stack of the table, with the look that its screens share. Each screen stands in a boundary of its own. */
export function createStack(stack: Exclude<StackId, 'tabs' | 'tracker'>, look: NativeStackNavigationOptions = {}) {
  const Stack = createStackNavigator()
  const options = { ...DEFAULT_STACK_NAVIGATOR_OPTIONS, ...SCREEN_ANIMATION, ...PAGE, ...look }
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each stack while the app loads, never in a render
  return function StackOfScreens({ route }: { route?: { params?: object } }) {
    // Headers bear translated titles.
    useLanguage()
    // A stack that bears its first screen's name is opened with what that screen reads.
    const given = route?.params && !('screen' in route.params) ? route.params : undefined
    return (
      <Stack.Navigator screenOptions={options} screenLayout={inBoundary} UNSTABLE_router={openAnew}>
        {STACKS[stack].map((name) => (
          <Stack.Screen key={name} {...registered(name)} {...(name === stack && given && { initialParams: given })} />
        ))}
      </Stack.Navigator>
    )
  }
}
