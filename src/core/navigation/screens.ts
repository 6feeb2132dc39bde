import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { RouteId } from './routes'

/** All that the navigators know of a screen. */
export type ScreenDescription = {
  /** Loads when it is first opened: see `lazyScreen`. */
  component: ComponentType<object>
  /** The buttons of the tabs make room while it shows. */
  hidesTabBar?: true
  /** Of the header that all tabs share only a thin band stays. */
  hidesTabHeader?: true
  initialParams?: object
  /** Pages that can lead to another of their kind are told apart by this. */
  getId?: (route: { params?: object }) => string | undefined
  /** A function where texts depend on the language. */
  options?: NativeStackNavigationOptions | (() => NativeStackNavigationOptions)
}

/** What a feature gives the roof: its screens by route. */
export type Screens = { readonly [Route in RouteId]?: ScreenDescription }
