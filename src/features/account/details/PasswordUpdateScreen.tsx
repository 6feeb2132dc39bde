/*
 * Asks for the current password and a new one typed twice, checks them in the form, and dispatches
 * the change under the busy state. The result is kept in a local outcome, which DetailsForm shows
 * below the fields. Success also leaves the screen, while failure stays on it so the user can try
 * again.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { goBack } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { useHeader } from '@/ui'
import { passwordCharacters } from '../forms/rules'
import { firstMessage, type Messages, useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { SecretInput } from '../password/parts'
import { handleUpdatePassword } from '../user/actions'
import { DetailsForm, type Outcome } from './DetailsForm'

type Values = { currentPassword: string; password: string; confirmPassword: string }

/**
 * The empty case has to come first, because an empty password is also shorter than 5 and would
 * otherwise be called too short. With 4 characters the answer is 'Too Short!', with 5 to 50 there
 * is none, and with 51 it is 'Too Long!'.
 */
const length = (password: string) =>
  firstMessage(
    !password && 'Password is required',
    password.length < 5 && 'Too Short!',
    password.length > 50 && 'Too Long!',
  )

/**
 * The current password is checked for length alone; the rule about characters applies to the new
 * one. An empty confirmation is named as missing before it is compared.
 */
const check = ({ currentPassword, password, confirmPassword }: Values): Messages<Values> => ({
  currentPassword: length(currentPassword),
  // The login form takes no other characters.
  password: firstMessage(length(password), passwordCharacters(password)),
  confirmPassword: firstMessage(
    !confirmPassword && 'Password confirm is required',
    confirmPassword !== password && 'Passwords do not match',
  ),
})

export const PasswordUpdateScreen = () => {
  const dispatch = useAppDispatch()
  const [outcome, setOutcome] = useState<Outcome>({})
  useLanguage()
  useHeader({ titleTx: 'pageTitle.changePassword', leftIcon: 'back' })

  const form = useForm<Values>({
    initial: { currentPassword: '', password: '', confirmPassword: '' },
    check,
    // The confirmation has done its work in the check and is not sent.
    onSubmit: async ({ currentPassword, password }) => {
      // Clears the last outcome, so an old error does not stand there during a new attempt.
      setOutcome({})
      Keyboard.dismiss()
      try {
        // Without unwrap a rejected thunk would still resolve, and the success lines below would
        // run after a failure.
        await whileBusy(() => dispatch(handleUpdatePassword({ currentPassword, password })).unwrap())
        setOutcome({ success: 'Password updated!' })
        goBack()
      } catch {
        // The cause is dropped, and every failure gets this one message.
        setOutcome({ error: 'Unable to update password, please try again' })
      }
    },
  })

  return (
    <DetailsForm
      label={translate('common.updatePassword')}
      outcome={outcome}
      submitLabel={translate('common.save')}
      onSubmit={form.submit}
    >
      <WithError error={form.error('currentPassword')}>
        <SecretInput placeholder={translate('forgotPassword.currentPassword')} {...form.input('currentPassword')} />
      </WithError>
      <WithError error={form.error('password')}>
        <SecretInput placeholder={translate('forgotPassword.newPassword')} {...form.input('password')} />
      </WithError>
      <WithError error={form.error('confirmPassword')}>
        <SecretInput placeholder={translate('forgotPassword.confirmNewPassword')} {...form.input('confirmPassword')} />
      </WithError>
    </DetailsForm>
  )
}
