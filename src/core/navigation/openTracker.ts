import { navigate } from './navigate'
import { Routes } from './routes'
import type { ScreenOf } from './stacks'

/** The tracker lies in the home tab; it opens on today, or on the list that is named. */
export const openTracker = (tab?: ScreenOf<'tracker'>): void => navigate(Routes.tracker, tab && { screen: tab })
