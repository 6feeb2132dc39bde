/*
 * Shows the user's email, first name and last name from the store and saves the two names. The
 * email field is read-only. Saving runs under the busy state, and its outcome appears below the
 * fields; the screen stays open after success as well as after failure.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { getColor, Icon, TextInput, useHeader } from '@/ui'
import { useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { updateUser } from '../user/actions'
import { DetailsForm, type Outcome } from './DetailsForm'

const grey = getColor('gray-300')
/**
 * Props shared by both name fields, icon element included. The const assertion keeps 'secondary'
 * and 'none' as literal types; as plain strings they might not fit the input's props.
 */
const name = {
  variant: 'secondary',
  icon: <Icon icon="profile" color={grey} />,
  autoCapitalize: 'none',
  autoCorrect: false,
} as const

export const ProfileUpdateScreen = () => {
  const dispatch = useAppDispatch()
  const user = useAppSelector((state) => state.user)
  const [outcome, setOutcome] = useState<Outcome>({})
  useLanguage()
  useHeader({ titleTx: 'pageTitle.profile', leftIcon: 'back' })

  // The store may lack any of the three, and the inputs need text, so a missing value becomes an
  // empty one.
  const form = useForm({
    initial: { email: user.email ?? '', firstName: user.firstName ?? '', lastName: user.lastName ?? '' },
    // A message marks the field as faulty, and false lets it pass.
    check: ({ email, firstName, lastName }) => ({
      email: !email && 'Required',
      firstName: !firstName && 'Required',
      lastName: !lastName && 'Required',
    }),
    // The email is left out here because it can't be edited on this screen.
    onSubmit: async ({ firstName, lastName }) => {
      // Removes the last outcome first, so success and error never show together.
      setOutcome({})
      Keyboard.dismiss()
      try {
        // unwrap makes a rejected update throw, so the success message depends on a real save.
        await whileBusy(() => dispatch(updateUser({ firstName, lastName })).unwrap())
        setOutcome({ success: 'Personal details updated!' })
      } catch {
        setOutcome({ error: 'Unable to update personal details, please try again' })
      }
    },
  })

  return (
    <DetailsForm
      label={translate('common.personalDetails')}
      outcome={outcome}
      submitLabel={translate('common.save')}
      onSubmit={form.submit}
    >
      <WithError error={form.error('email')}>
        <TextInput
          variant="secondary"
          icon={<Icon icon="mail" color={grey} />}
          placeholder={translate('login.email')}
          editable={false}
          {...form.input('email')}
        />
      </WithError>
      <WithError error={form.error('firstName')}>
        <TextInput {...name} placeholder={translate('login.firstName')} {...form.input('firstName')} />
      </WithError>
      <WithError error={form.error('lastName')}>
        <TextInput {...name} placeholder={translate('login.lastName')} {...form.input('lastName')} />
      </WithError>
    </DetailsForm>
  )
}
