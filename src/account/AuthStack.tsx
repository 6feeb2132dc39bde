/*
 * Sets up the stack of screens for signing in, creating an account, passwords and the
 * questionnaire. The welcome screen is imported directly, while the other account screens are
 * loaded through dynamic imports. The questionnaire's screens come from a list kept with the
 * onboarding feature, so a step added there appears here without a change.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { DEFAULT_STACK_NAVIGATOR_OPTIONS, lazyScreen, Routes, SCREEN_ANIMATION } from '@/core/navigation'
import { inBoundary } from '@/core/navigation/ScreenBoundary'
import { questionnaire } from '@/features/onboarding/screens'
import { translate, useLanguage } from '@/i18n'
import { OnboardingHeader } from './headers/OnboardingHeader'
import { OnboardingV3Header } from './headers/OnboardingV3Header'
import { WelcomeScreen } from './welcome/WelcomeScreen'

const Stack = createNativeStackNavigator()

/**
 * The modules export their screens by name, so each import picks the component out of its module
 * before handing it on.
 */
const CreateAccountScreen = lazyScreen(() =>
  import('./create-account/CreateAccountScreen').then((module) => module.CreateAccountScreen),
)
const LoginScreen = lazyScreen(() => import('./login/LoginScreen').then((module) => module.LoginScreen))
const ForgotPasswordScreen = lazyScreen(() =>
  import('./password/ForgotPasswordScreen').then((module) => module.ForgotPasswordScreen),
)
const OnboardingForceUpdatePasswordScreen = lazyScreen(() =>
  import('./password/OnboardingForceUpdatePasswordScreen').then((module) => module.OnboardingForceUpdatePasswordScreen),
)
const PasswordNewPasswordRequired = lazyScreen(() =>
  import('./password/PasswordNewPasswordRequired').then((module) => module.PasswordNewPasswordRequired),
)

/** Everything before the tabs: coming in, passwords and the questionnaire, which signed-in parents also reach here. */
export const AuthStack = () => {
  // The title below is translated during render, so it can follow a change of language only when
  // this component renders again.
  useLanguage()
  // No initial route is named, so the first screen, welcome, is where the stack opens by default;
  // keep it first. Options of a screen override those of its group, which override the
  // navigator's. That is how the quiz's loading step hides the header that the group shows. Names
  // must be unique within the navigator, also between the questionnaire and the screens above it.
  return (
    <Stack.Navigator
      screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, ...SCREEN_ANIMATION }}
      screenLayout={inBoundary}
    >
      <Stack.Screen name={Routes.welcome} component={WelcomeScreen} />
      <Stack.Screen
        name={Routes.createAccount}
        component={CreateAccountScreen}
        options={{ headerShown: true, header: OnboardingHeader, title: translate('pageTitle.createAccount') }}
      />
      <Stack.Screen name={Routes.login} component={LoginScreen} />
      <Stack.Screen name={Routes.forgotPassword} component={ForgotPasswordScreen} />
      <Stack.Screen name={Routes.onboardingForceUpdatePassword} component={OnboardingForceUpdatePasswordScreen} />
      <Stack.Screen name={Routes.newPasswordRequired} component={PasswordNewPasswordRequired} />
      <Stack.Group screenOptions={{ headerShown: true, header: OnboardingV3Header }}>
        {questionnaire.map(({ name, component }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={{ headerShown: name !== Routes.onboardingV3ReadinessQuizLoading }}
          />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  )
}
