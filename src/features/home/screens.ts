/*
 * Maps the home route to its component, checked against `Screens`.
 */
import { Routes, type Screens } from '@/core/navigation'
import { HomeScreen } from './HomeScreen'

export const screens = { [Routes.home]: { component: HomeScreen } } satisfies Screens
