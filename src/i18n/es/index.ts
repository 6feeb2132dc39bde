/*
 * Gathers the Spanish sections into one object with the same shape as the English one, so that
 * code can switch language and keep using the same keys. Each section lives in its own module and
 * is checked there against its English counterpart; here the whole set is checked again. English
 * is imported as a type only, which disappears on compiling, so this import loads no English text
 * at run time.
 */
import type { en } from '../en'
import { allergens } from './allergens'
import { avatars } from './avatars'
import { babyCreateScreen } from './babyCreateScreen'
import { babyUpdateScreen } from './babyUpdateScreen'
import { common } from './common'
import { createAccountScreen } from './createAccountScreen'
import { dietary } from './dietary'
import { error } from './error'
import { everythingIsReadyScreen } from './everythingIsReadyScreen'
import { explore } from './explore'
import { filters } from './filters'
import { food } from './food'
import { foodBanner } from './foodBanner'
import { foodInfoSheet } from './foodInfoSheet'
import { forgotPassword } from './forgotPassword'
import { guide } from './guide'
import { home } from './home'
import { languageModal } from './languageModal'
import { library } from './library'
import { login } from './login'
import { milestones } from './milestones'
import { notificationScreen } from './notificationScreen'
import { onboardingScreen } from './onboardingScreen'
import { orvanta } from './orvanta'
import { pageTitle } from './pageTitle'
import { passwordNewPasswordRequired } from './passwordNewPasswordRequired'
import { profileMenu } from './profileMenu'
import { reactions } from './reactions'
import { recipes } from './recipes'
import { recipesSearch } from './recipesSearch'
import { search } from './search'
import { spoken } from './spoken'
import { tastara } from './tastara'
import { tipsEmptyState } from './tipsEmptyState'
import { tracker } from './tracker'
import { unsaved } from './unsaved'
import { walkthrough } from './walkthrough'
import { welcome } from './welcome'
import { welcomeScreen } from './welcomeScreen'
import { whatsNew } from './whatsNew'

/**
 * Shorthand entries make each import's name the section key, so renaming an import changes the
 * path by which texts are looked up. A new section needs its English entry, a Spanish module, an
 * import and a line here; leaving out the last one is a type error. The order of entries has no
 * effect on lookup by key.
 */
export const es: typeof en = {
  common,
  filters,
  food,
  foodInfoSheet,
  profileMenu,
  login,
  forgotPassword,
  reactions,
  search,
  recipesSearch,
  languageModal,
  error,
  tracker,
  recipes,
  pageTitle,
  allergens,
  dietary,
  welcome,
  milestones,
  avatars,
  passwordNewPasswordRequired,
  whatsNew,
  unsaved,
  guide,
  welcomeScreen,
  createAccountScreen,
  babyCreateScreen,
  babyUpdateScreen,
  onboardingScreen,
  notificationScreen,
  everythingIsReadyScreen,
  orvanta,
  home,
  explore,
  library,
  foodBanner,
  tipsEmptyState,
  walkthrough,
  spoken,
  tastara,
}
