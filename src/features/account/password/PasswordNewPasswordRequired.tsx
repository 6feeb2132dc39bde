/*
 * Lets a parent whose sign-in demanded another password replace the old one, then leads back to
 * the login screen. The inputs are drawn from one list whose names are the keys of the form's
 * values, and `check` judges them together. A failed change is kept in `trouble` and shown above
 * the inputs.
 */
import { useState } from 'react'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { identity } from '@/platform'
import { CustomToast, ErrorMessage, Text, useHeader } from '@/ui'
import { passwordCharacters } from '../forms/rules'
import { firstMessage, type Messages, useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { passwordRefusal } from '../refusals'
import { ControlledSecretInput, EmailInput, PasswordPage, SubmitButton } from './parts'
import { setPassword } from './setPassword'

type Values = { oldPassword: string; newPassword: string; confirmPassword: string }

/**
 * `useForm` calls this on each render, so the messages are translated afresh and not stored. The
 * new password needs 8 to 50 characters: 7 are too short. The old one merely has to be there, so
 * one of 5 characters, which the login form lets through, isn't turned away.
 */
const check = ({ oldPassword, newPassword, confirmPassword }: Values): Messages<Values> => {
  const required = translate('passwordNewPasswordRequired.passwordRequired')
  return {
    oldPassword: !oldPassword && required,
    newPassword: firstMessage(
      !newPassword && required,
      newPassword.length < 8 && translate('passwordNewPasswordRequired.passwordTooShort'),
      newPassword.length > 50 && translate('passwordNewPasswordRequired.passwordTooLong'),
      passwordCharacters(newPassword),
    ),
    confirmPassword: firstMessage(
      !confirmPassword && required,
      confirmPassword !== newPassword && translate('passwordNewPasswordRequired.passwordsDontMatch'),
    ),
  }
}

/**
 * In the order of the screen. `as const` keeps the names as literal types; as plain strings they
 * would not be accepted by `form.input` and `form.error`.
 */
const fields = [
  { name: 'oldPassword', placeholder: 'forgotPassword.oldPassword' },
  { name: 'newPassword', placeholder: 'forgotPassword.newPassword' },
  { name: 'confirmPassword', placeholder: 'forgotPassword.confirmNewPassword' },
] as const

export const PasswordNewPasswordRequired = () => {
  const { email = '' } = useParams(Routes.newPasswordRequired)
  const { navigate } = useNavigation()
  const [trouble, setTrouble] = useState<string>()
  // Shared by the three inputs, so the eye of one shows or hides them all.
  const [isShown, setIsShown] = useState(false)
  useLanguage()
  useHeader({ titleTx: 'passwordNewPasswordRequired.title', leftIcon: 'back' })

  const form = useForm<Values>({
    initial: { oldPassword: '', newPassword: '', confirmPassword: '' },
    check,
    onSubmit: async ({ oldPassword, newPassword }) => {
      // Clears the trouble of the attempt before, so it doesn't stand there while the new one
      // runs.
      setTrouble(undefined)
      try {
        // The old password proves the change here, where the reset screen sends a code. Nothing is
        // sent until this function is called.
        const change = () => identity.replacePassword(email, oldPassword, newPassword)
        await whileBusy(() => setPassword(email, newPassword, change))
      } catch (error) {
        setTrouble(passwordRefusal(error))
        // Keeps the parent on this screen; the lines below are for a change that went through.
        return
      }
      CustomToast.show({
        type: 'success',
        text1: translate('passwordNewPasswordRequired.passwordChanged'),
        text2: translate('passwordNewPasswordRequired.pleaseLoginWithNewPassword'),
      })
      navigate(Routes.login, { email })
    },
  })

  // Focus starts in the old password, the first input that can be edited, since the email is fixed
  // by the route.
  return (
    <PasswordPage>
      <Text tx="passwordNewPasswordRequired.newPasswordRequiredReason" />
      <EmailInput value={email} onChangeText={() => {}} editable={false} />
      {trouble ? <ErrorMessage error={trouble} /> : null}
      {fields.map(({ name, placeholder }) => (
        <WithError key={name} error={form.error(name)}>
          <ControlledSecretInput
            autoFocus={name === 'oldPassword'}
            placeholder={translate(placeholder)}
            isShown={isShown}
            onToggle={() => setIsShown(!isShown)}
            {...form.input(name)}
          />
        </WithError>
      ))}
      <SubmitButton label={translate('common.updatePassword')} onPress={form.submit} />
    </PasswordPage>
  )
}
