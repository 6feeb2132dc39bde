import { resetRoot } from './navigate'
import { Routes } from './routes'

/** Both leave nothing to go back to. */
export const landOnTabs = (): void => resetRoot({ index: 0, routes: [{ name: Routes.tabs }] })

export const landOnQuestionnaire = (): void =>
  resetRoot({
    index: 0,
    routes: [{ name: Routes.auth, state: { index: 0, routes: [{ name: Routes.onboardingV3ProfileGender }] } }],
  })
