/*
 * Shows the login form and hands a valid pair to `logIn`, which navigates by itself on success and
 * answers a translation key on refusal. `useForm` keeps the values and the messages of the fields;
 * `refusal` is kept apart, since it concerns a finished attempt and not one field. Typing or
 * leaving the screen clears it. New route params can refill the form.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { trackOnboardingScreenViewed } from '@/core/reports'
import { selectedLanguageSelector, selectIsBusy, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, ErrorMessage, FormPage, Text, useHeader } from '@/ui'
import { PasswordField } from '../forms/PasswordField'
import { passwordCharacters, withoutBlanks } from '../forms/rules'
import { TextField } from '../forms/TextField'
import { firstMessage, type Messages, useForm } from '../forms/useForm'
import { WithError } from '../forms/WithError'
import { logIn } from './logIn'

type Values = { email: string; password: string }

/**
 * The email rule asks for two characters and no more, since a username may stand there too. A
 * password of 4 characters gives 'Too Short!', and its characters are judged once both length
 * rules pass.
 */
const check = ({ email, password }: Values): Messages<Values> => ({
  email: email.length < 2 && 'Too Short!',
  password: firstMessage(
    password.length < 5 && 'Too Short!',
    password.length > 50 && 'Too Long!',
    passwordCharacters(password),
  ),
})

export const LoginScreen = () => {
  const opened = useParams(Routes.login)
  const { navigate } = useNavigation()
  const isBusy = useAppSelector(selectIsBusy)
  const hasLanguage = useAppSelector(selectedLanguageSelector) !== null
  const [refusal, setRefusal] = useState<TranslationKey>()
  useLanguage()
  useHeader({ titleTx: 'pageTitle.login', leftIcon: 'back' })
  useEffect(() => trackOnboardingScreenViewed('login'), [])
  // Does nothing on focus and returns the clean-up, which runs when the screen loses focus.
  // Without `useCallback` it would also run after each render and wipe a refusal that was just
  // set.
  useFocusEffect(useCallback(() => () => setRefusal(undefined), []))

  const form = useForm<Values>({
    initial: { email: opened.email ?? '', password: '' },
    check,
    // An undefined answer clears an earlier refusal. Blanks are removed here as well as on blur,
    // since an email from the route may not have passed the blur handler.
    onSubmit: async ({ email, password }) => setRefusal(await logIn({ email: withoutBlanks(email), password })),
  })
  const { email } = form.values
  // An effect event reads the latest values without being a dependency, so the effect below runs
  // for new params and not for typing. A typed email wins over the one in the params; the password
  // is emptied either way. Params without an email reset nothing.
  const beginAnew = useEffectEvent((email?: string) => {
    if (email) form.beginAnew({ email: form.values.email || email, password: '' })
  })
  // Whoever comes back with a new password would find the old one here.
  useEffect(() => beginAnew(opened.email), [opened])

  // The spread comes first, so this `onChangeText` replaces the form's own and must store the
  // value itself.
  const edit = (field: keyof Values) => ({
    ...form.input(field),
    onChangeText: (text: string) => {
      form.set(field, text)
      setRefusal(undefined)
    },
  })

  return (
    <FormPage
      heading={
        <View style={styles.heading}>
          <Text tx="welcome.welcomeBackV2" accessibilityRole="header" style={styles.title} />
          <Text tx="login.loginMessage" style={styles.message} />
        </View>
      }
      footer={
        <>
          <AeroButton
            text={translate('common.logIn')}
            disabled={!form.isValid || form.isSubmitting || isBusy}
            onPress={form.submit}
          />
          <Pressable
            accessibilityRole="link"
            style={styles.forgot}
            onPress={() => (hasLanguage ? navigate(Routes.forgotPassword, { email }) : navigate('LanguageModal'))}
          >
            <Text tx="common.forgotPassword" style={styles.link} />
          </Pressable>
        </>
      }
    >
      <View style={styles.fields}>
        <WithError error={form.error('email')}>
          <TextField
            label={translate('login.emailOrUsername')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            {...edit('email')}
            onBlur={() => {
              // Cleans on leaving, so the text doesn't change under the parent's fingers: ' leo 1
              // ' becomes 'leo1'. This handler replaces the form's `onBlur`, so it has to call
              // `touch` too, or the message would wait for a submit.
              form.set('email', withoutBlanks(email))
              form.touch('email')
            }}
          />
        </WithError>
        <WithError error={form.error('password')}>
          <PasswordField
            label={translate('login.password')}
            returnKeyType="go"
            onSubmitEditing={form.submit}
            {...edit('password')}
          />
        </WithError>
      </View>
      {refusal ? <ErrorMessage error={translate(refusal)} /> : null}
    </FormPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  heading: { gap: 8, marginBottom: 32 },
  title: { ...text.semibold['4xl'], color: colors.brandPrimary, textAlign: 'center' },
  message: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
  fields: { gap: 16 },
  forgot: { minHeight: 44, marginTop: 8, justifyContent: 'center' },
  link: { ...text.regular.base, color: colors.brandPrimary, textAlign: 'center', textDecorationLine: 'underline' },
})
