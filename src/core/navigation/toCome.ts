import type { ComponentType } from 'react'
import { PlainScreen } from './PlainScreen'
import type { RouteId } from './routes'

/** A screen as navigators register it. */
export type NamedScreen = { name: RouteId; component: ComponentType<object> }

/** Routes whose screens are still to come. */
export const toCome = (...names: RouteId[]): NamedScreen[] => names.map((name) => ({ name, component: PlainScreen }))
