/*
 * Builds the native stack of the profile from two lists of named screens, the general ones and the
 * questions about a new baby. `ProfileScreen` is imported directly, while the other screens with a
 * component here load theirs through `lazyScreen`. The navigator wraps each screen in the
 * `inBoundary` layout.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { DEFAULT_STACK_NAVIGATOR_OPTIONS, lazyScreen, Routes, SCREEN_ANIMATION } from '@/core/navigation'
import { inBoundary } from '@/core/navigation/ScreenBoundary'
import { type NamedScreen, toCome } from '@/core/navigation/toCome'
import { ProfileScreen } from './ProfileScreen'
import { SkillAllergensHeader } from './SkillAllergensHeader'

/**
 * Created once for the module: a stack made during a render would be a new component type each
 * time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator()

/**
 * The navigator names no initial route, so the first entry is the one it opens with. Names must be
 * unique across this list and `questions`, since both end up in the same navigator.
 */
const screens: NamedScreen[] = [
  { name: Routes.profileTab, component: ProfileScreen },
  ...toCome(Routes.article),
  {
    name: Routes.profileUpdate,
    component: lazyScreen(() => import('../details/ProfileUpdateScreen').then((module) => module.ProfileUpdateScreen)),
  },
  {
    name: Routes.passwordUpdate,
    component: lazyScreen(() =>
      import('../details/PasswordUpdateScreen').then((module) => module.PasswordUpdateScreen),
    ),
  },
  {
    name: Routes.babyCreate,
    component: lazyScreen(() => import('../babies/form/BabyCreateScreen').then((module) => module.BabyCreateScreen)),
  },
  {
    name: Routes.babyUpdate,
    component: lazyScreen(() => import('../babies/edit/BabyUpdateScreen').then((module) => module.BabyUpdateScreen)),
  },
  ...toCome(Routes.milestones),
  {
    name: Routes.deleteAccount,
    component: lazyScreen(() => import('../details/DeleteAccountScreen').then((module) => module.DeleteAccountScreen)),
  },
  {
    name: Routes.referal,
    component: lazyScreen(() => import('../referral/ReferralScreen').then((module) => module.ReferralScreen)),
  },
  {
    name: Routes.developerSettings,
    component: lazyScreen(() =>
      import('../developer/DeveloperSettingsScreen').then((module) => module.DeveloperSettingsScreen),
    ),
  },
  ...toCome(Routes.triedFoods, Routes.mealsCooked, Routes.allergensIntroduced, Routes.progress, Routes.allergensV3),
]

/** The older questions about a baby that has just been added. */
const questions: NamedScreen[] = toCome(
  Routes.onboardingQuestion,
  Routes.onboardingQuestion2,
  Routes.onboardingDietary,
  Routes.skillAllergens,
  Routes.onboardingSuccess,
)

/**
 * A screen's own options win over the navigator's `screenOptions`, so this header shows whatever
 * the defaults say.
 */
const skillAllergensHeader = { headerShown: true, header: SkillAllergensHeader }

/**
 * `SCREEN_ANIMATION` is spread last and wins where both objects set an option. The `mode` in
 * `initialParams` is only a default: navigating with another `mode` overrides it.
 */
export const ProfileNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, ...SCREEN_ANIMATION }}
    screenLayout={inBoundary}
  >
    {screens.map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
    {questions.map((screen) => (
      <Stack.Screen
        key={screen.name}
        {...screen}
        initialParams={{ mode: 'create' }}
        options={screen.name === Routes.skillAllergens ? skillAllergensHeader : undefined}
      />
    ))}
  </Stack.Navigator>
)
