/*
 * Replaces the whole navigation state with a single route, after the browser's current entry has
 * lost the container's mark.
 */
import { forgetPages } from './forgetPages'
import { resetRoot } from './navigate'
import { Routes } from './routes'

/** Both leave nothing to go back to. */
export function landOnTabs(): void {
  forgetPages()
  resetRoot({ index: 0, routes: [{ name: Routes.tabs }] })
}

export function landOnQuestionnaire(): void {
  forgetPages()
  // The nested state holds the question alone, so no other page of the sign-in stack lies below
  // it.
  resetRoot({
    index: 0,
    routes: [{ name: Routes.auth, state: { index: 0, routes: [{ name: Routes.onboardingV3ProfileGender }] } }],
  })
}
