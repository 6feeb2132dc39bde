/*
 * Asks for an email, requests a reset for it and opens the screen that takes the code and the new
 * password. Faults of the field come from `useForm`; a failed request is kept in `trouble` and
 * shown above the button.
 */
import { useState } from 'react'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { identity } from '@/platform'
import { ErrorMessage, Text, tw, useHeader } from '@/ui'
import { isEmail } from '../forms/rules'
import { useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { passwordRefusal } from '../refusals'
import { EmailInput, PasswordPage, SubmitButton } from './parts'

type Values = { email: string }

export const ForgotPasswordScreen = () => {
  const { email = '' } = useParams(Routes.forgotPassword)
  const { navigate } = useNavigation()
  const [trouble, setTrouble] = useState<string>()
  useLanguage()
  useHeader({ titleTx: 'pageTitle.forgotPassword', leftIcon: 'back' })

  const form = useForm<Values>({
    initial: { email },
    // An empty field gives 'Required', text without an @ the translated message, and a fitting one
    // false, which counts as no fault.
    check: ({ email }) => ({ email: email ? !isEmail(email) && translate('error.invalidEmail') : 'Required' }),
    onSubmit: async (values) => {
      // `isEmail` trims before it tests, so blanks around the text pass the check and have to go
      // before it is sent.
      const email = values.email.trim()
      setTrouble(undefined)
      try {
        await whileBusy(() => identity.requestPasswordReset(email))
        // Reached once the request has succeeded. `useCode` makes the next screen show the field
        // for the code.
        navigate(Routes.onboardingForceUpdatePassword, { email, useCode: true, showWebsiteUpdateText: false })
      } catch (error) {
        setTrouble(passwordRefusal(error))
      }
    },
  })

  return (
    <PasswordPage>
      <Text
        tx="forgotPassword.forgotPassword"
        accessibilityRole="header"
        style={tw('font-sofia-bold text-xl text-primary text-center')}
      />
      <Text tx="common.resetPasswordV2" style={tw('text-center')} />
      <WithError error={form.error('email')}>
        <EmailInput autoFocus {...form.input('email')} onSubmitEditing={form.submit} />
      </WithError>
      {trouble ? <ErrorMessage error={trouble} /> : null}
      <SubmitButton label={translate('common.resetPasswordV3')} width={180} onPress={form.submit} />
    </PasswordPage>
  )
}
