/*
 * Sets a new password with a code and returns to the login screen with the email filled in. The
 * outer screen reads the route's params and shows the explanation; `ResetForm` holds the values
 * and sends the change. After a failure the parent stays here with a toast, and what was typed is
 * kept.
 */
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { captureException } from '@/core/reports'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { identity, settings } from '@/platform'
import { CustomToast, Text, tw, useHeader } from '@/ui'
import { passwordCharacters, withoutBlanks } from '../forms/rules'
import { firstMessage, type Messages, useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { EmailInput, LockedInput, PasswordPage, SecretInput, SubmitButton } from './parts'
import { setPassword } from './setPassword'

type Values = { code: string; password: string; confirmPassword: string }

/**
 * The order decides which message shows: an empty password is also shorter than 5, but the first
 * rule wins with 'Password is required'. In the same way an empty confirmation is asked for before
 * it is compared.
 */
const check = ({ password, confirmPassword }: Values): Messages<Values> => ({
  password: firstMessage(
    !password && 'Password is required',
    password.length < 5 && 'Password must be at least 5 characters',
    password.length > 50 && 'Password must be less than 50 characters',
    passwordCharacters(password),
  ),
  confirmPassword: firstMessage(
    !confirmPassword && 'Password confirmation is required',
    confirmPassword !== password && 'Passwords do not match',
  ),
})

export const OnboardingForceUpdatePasswordScreen = () => {
  // Without params the form has no email, and both the code field and the website text stay
  // hidden.
  const { email = '', useCode = false, showWebsiteUpdateText = false } = useParams(Routes.onboardingForceUpdatePassword)
  useLanguage()
  useHeader({ titleTx: 'pageTitle.updatePassword', leftIcon: 'back' })
  return (
    <PasswordPage>
      <Text tx="welcome.welcomeBack" accessibilityRole="header" style={tw('font-sofia-bold text-xl text-primary')} />
      {showWebsiteUpdateText ? <Text tx="welcome.updatedWebsite" /> : null}
      <Text tx="welcome.resetCodeSent" />
      <Text text={settings.SUPPORT_EMAIL} style={tw('font-sofia-bold')} />
      <ResetForm key={email} email={email} useCode={useCode} />
    </PasswordPage>
  )
}

/**
 * A component of its own, so that the `key` above takes effect: another email mounts it anew, with
 * empty fields and no message left over.
 */
const ResetForm = ({ email, useCode }: { email: string; useCode: boolean }) => {
  const { navigate } = useNavigation()

  const form = useForm<Values>({
    initial: { code: '', password: '', confirmPassword: '' },
    check,
    onSubmit: async ({ code, password }) => {
      try {
        // Wrapped in a function, so nothing is sent until it is called. Blanks picked up while
        // copying the code are removed; the password goes as typed, for `check` has already turned
        // away any with blanks.
        const change = () => identity.confirmPasswordReset(email, withoutBlanks(code), password)
        await whileBusy(() => setPassword(email, password, change))
      } catch (error) {
        captureException(error)
        CustomToast.show({
          type: 'error',
          text1: translate('error.SorryHavingTroubleUpdatingPassword'),
          text2: translate('error.pleaseEmailSupport'),
        })
        // The success toast and the navigation stand after the `try`, so without this they would
        // follow a failure too.
        return
      }
      CustomToast.show({ type: 'success', text1: 'Password updated', text2: 'Please login with your new password.' })
      // The login screen takes the email from these params and empties a password it may still
      // hold.
      navigate(Routes.login, { email })
    },
  })

  // The email is there to be read: it can't be edited, and the request uses the same value from
  // the route.
  return (
    <>
      <EmailInput value={email} onChangeText={() => {}} editable={false} />
      {useCode ? <LockedInput placeholder={translate('forgotPassword.code')} {...form.input('code')} /> : null}
      <WithError error={form.error('password')}>
        <SecretInput placeholder={translate('forgotPassword.newPassword')} {...form.input('password')} />
      </WithError>
      <WithError error={form.error('confirmPassword')}>
        <SecretInput placeholder={translate('forgotPassword.confirmNewPassword')} {...form.input('confirmPassword')} />
      </WithError>
      <SubmitButton label={translate('common.updatePassword')} width={180} onPress={form.submit} />
    </>
  )
}
