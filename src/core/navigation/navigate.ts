import {
  CommonActions,
  createNavigationContainerRef,
  useNavigation as useBaseNavigation,
} from '@react-navigation/native'
import { useMemo } from 'react'
import type { Arguments } from './params'
import type { RouteId } from './routes'
import { wayTo } from './ways'

export const navigationRef = createNavigationContainerRef<Record<RouteId, object | undefined>>()

type Nested = { screen?: string; params?: object }

/** Every level returns to a screen that is already open instead of opening it a second time. */
function withPop(params: object | undefined): object | undefined {
  const target = params as Nested | undefined
  if (!target?.screen) return params
  return { ...target, pop: true, params: withPop(target.params) }
}

/** A page of one tab opens above the first one of its stack, wherever the parent is and whatever is mounted. */
function action(page: RouteId, params?: object) {
  const [first = page, ...inside] = [...wayTo(page), page]
  const target = inside.reduceRight((inner, screen) => ({ screen, params: inner, initial: false }), params)
  return CommonActions.navigate(first, withPop(target), { pop: true })
}

/** Before the container is ready a call does nothing. */
export function navigate<Route extends RouteId>(name: Route, ...[params]: Arguments<Route>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action(name, params))
}

export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Whether one of these pages lies above the tabs, be it in front or below others. */
export function isOpen(...names: RouteId[]): boolean {
  const pages = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || []
  return pages.some((page) => names.some((name) => name === page.name))
}

type RootState = Parameters<typeof navigationRef.resetRoot>[0]

export function resetRoot(state: RootState = { index: 0, routes: [] }): void {
  if (navigationRef.isReady()) navigationRef.resetRoot(state)
}

/** The navigation of the screen that calls it, with the app's one way to navigate. */
export function useNavigation() {
  const navigation = useBaseNavigation()
  return useMemo(
    () => ({
      ...navigation,
      navigate: <Route extends RouteId>(name: Route, ...[params]: Arguments<Route>) =>
        navigation.dispatch(action(name, params)),
      push: <Route extends RouteId>(name: Route, ...[params]: Arguments<Route>) =>
        navigation.dispatch({ type: 'PUSH', payload: { name, params } }),
    }),
    [navigation],
  )
}
