/*
 * Maps route names to the account screens: welcome, sign-up, login, passwords, profile, babies and
 * the rest. Each entry wraps its component in `lazyScreen` around a dynamic `import()`, so a
 * screen's module is fetched through that callback and not by a static import here. The modules
 * export their screens by name, hence the `then` that picks one out. A static import of a screen
 * would pull its code in together with this table.
 */
import { lazyScreen, Routes, type Screens } from '@/core/navigation'
import { translate } from '@/i18n'
import { OnboardingHeader } from './headers/OnboardingHeader'

/**
 * `satisfies` checks the table against `Screens` without widening it, so the exact route keys and
 * the shape of each entry stay in the type of `screens`.
 */
export const screens = {
  [Routes.welcome]: {
    component: lazyScreen(() => import('./welcome/WelcomeScreen').then((module) => module.WelcomeScreen)),
  },
  [Routes.createAccount]: {
    component: lazyScreen(() =>
      import('./create-account/CreateAccountScreen').then((module) => module.CreateAccountScreen),
    ),
    // A function, so the title is translated when the options are asked for. A plain object would
    // fix it to the language in use when this module loads.
    options: () => ({ headerShown: true, header: OnboardingHeader, title: translate('pageTitle.createAccount') }),
  },
  [Routes.login]: { component: lazyScreen(() => import('./login/LoginScreen').then((module) => module.LoginScreen)) },
  [Routes.forgotPassword]: {
    component: lazyScreen(() =>
      import('./password/ForgotPasswordScreen').then((module) => module.ForgotPasswordScreen),
    ),
  },
  [Routes.onboardingForceUpdatePassword]: {
    component: lazyScreen(() =>
      import('./password/OnboardingForceUpdatePasswordScreen').then(
        (module) => module.OnboardingForceUpdatePasswordScreen,
      ),
    ),
  },
  [Routes.newPasswordRequired]: {
    component: lazyScreen(() =>
      import('./password/PasswordNewPasswordRequired').then((module) => module.PasswordNewPasswordRequired),
    ),
  },
  [Routes.profileTab]: {
    component: lazyScreen(() => import('./profile/ProfileScreen').then((module) => module.ProfileScreen)),
  },
  [Routes.profileUpdate]: {
    component: lazyScreen(() => import('./details/ProfileUpdateScreen').then((module) => module.ProfileUpdateScreen)),
  },
  [Routes.passwordUpdate]: {
    component: lazyScreen(() => import('./details/PasswordUpdateScreen').then((module) => module.PasswordUpdateScreen)),
  },
  [Routes.babyCreate]: {
    component: lazyScreen(() => import('./babies/form/BabyCreateScreen').then((module) => module.BabyCreateScreen)),
    hidesTabBar: true,
    hidesTabHeader: true,
  },
  [Routes.babyUpdate]: {
    component: lazyScreen(() => import('./babies/edit/BabyUpdateScreen').then((module) => module.BabyUpdateScreen)),
  },
  [Routes.deleteAccount]: {
    component: lazyScreen(() => import('./details/DeleteAccountScreen').then((module) => module.DeleteAccountScreen)),
  },
  [Routes.referal]: {
    component: lazyScreen(() => import('./referral/ReferralScreen').then((module) => module.ReferralScreen)),
  },
  [Routes.developerSettings]: {
    component: lazyScreen(() =>
      import('./developer/DeveloperSettingsScreen').then((module) => module.DeveloperSettingsScreen),
    ),
  },
} satisfies Screens
