/*
 * Collects first name, email and password, checks them, and hands them to signUp, which creates
 * the account and moves on by itself. Of its three outcomes only an existing account matters here:
 * it shows a message under the email field until the address is edited. Other refusals have
 * already been told by signUp, so the screen adds nothing for them.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackOnboardingScreenViewed } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, ErrorMessage, FormPage, Text, tw } from '@/ui'
import { PasswordField } from '../forms/PasswordField'
import { isEmail, passwordCharacters } from '../forms/rules'
import { TextField } from '../forms/TextField'
import { firstMessage, type Messages, useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { LegalLine } from './LegalLine'
import { type NewAccount, signUp } from './signUp'

/**
 * Each field gets a message or false. The order of the candidates matters where several could
 * apply. For an empty email the first is false by its own condition, leaving 'Email is required',
 * while 'ana' gives 'Invalid email'. A password of 3 characters is 'Too Short!'; lengths of 6 and
 * 50 both pass, and the characters are looked at last.
 */
const check = ({ username, email, password }: NewAccount): Messages<NewAccount> => ({
  username: !username && 'First Name is required',
  email: firstMessage(email !== '' && !isEmail(email) && 'Invalid email', !email && 'Email is required'),
  password: firstMessage(
    password.length < 6 && 'Too Short!',
    password.length > 50 && 'Too Long!',
    passwordCharacters(password),
  ),
})

export const CreateAccountScreen = () => {
  // Kept apart from the field checks because only the attempt to sign up can reveal it.
  const [isKnown, setIsKnown] = useState(false)
  useLanguage()
  // The empty dependency list reports the view once per mount, not at each keystroke.
  useEffect(() => trackOnboardingScreenViewed('create-account'), [])

  const form = useForm<NewAccount>({
    initial: { username: '', email: '', password: '' },
    check,
    onSubmit: async ({ username, email, password }) => {
      // Spaces around the name and email are cut off here, so ' Ana ' is sent as 'Ana'.
      const outcome = await signUp({ username: username.trim(), email: email.trim(), password: password.trim() })
      // Both other outcomes set it back to false.
      setIsKnown(outcome === 'account-exists')
    },
  })

  return (
    <FormPage
      footer={
        <AeroButton text={translate('createAccountScreen.cta')} onPress={form.submit} containerStyle={styles.button} />
      }
    >
      <Text
        tx="createAccountScreen.title"
        accessibilityRole="header"
        style={tw('font-sofia-bold text-lg text-primary text-center')}
      />
      <Text tx="createAccountScreen.subtitle" style={styles.subtitle} />
      <View style={styles.fields}>
        <WithError error={form.error('username')}>
          <TextField
            label={translate('createAccountScreen.firstName.label')}
            autoCapitalize="none"
            autoCorrect={false}
            {...form.input('username')}
          />
        </WithError>
        <WithError error={form.error('email')}>
          <TextField
            label={translate('login.email')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            {...form.input('email')}
            onChangeText={(email) => {
              // This handler stands after the spread and so replaces the one from form.input. It
              // therefore has to store the text itself, then clear the message, which was about
              // the previous address.
              form.set('email', email)
              setIsKnown(false)
            }}
          />
          {isKnown && <ErrorMessage error={translate('error.AccountAlreadyExists')} />}
        </WithError>
        <WithError error={form.error('password')}>
          <PasswordField label={translate('login.password')} {...form.input('password')} />
        </WithError>
      </View>
      <LegalLine />
    </FormPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  subtitle: { ...text.regular.base, color: colors.textLighter, textAlign: 'center', marginTop: 20, marginBottom: 40 },
  fields: { gap: 16 },
  button: { marginBottom: 8 },
})
