/*
 * Shows the baby form and, on submit, either creates a baby or updates the one named by the
 * route's id, depending on the route's mode. Both paths run inside one try block, so a failed
 * request or a missing id ends in the same error message under the button. After creating, the
 * birth date decides which screen takes the form's place; after updating, the screen goes back.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { goBack, Routes, useParams } from '@/core/navigation'
import { removeBrazeSyncedData } from '@/core/reports'
import { attempt } from '@/core/reports/attempt'
import { type BabyChanges, useCreateBabyV3Mutation, useUpdateBabyMutation } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { birthDateText, defaultBabyColor, defaultBabyIcon, MAX_NAME } from '@/model/babies'
import { AeroButton, aeroTheme, ErrorMessage, FormPage, Text, useHeader } from '@/ui'
import { useForm } from '../../forms/useForm'
import { BabyFields, type BabyValues } from './BabyFields'

/**
 * setHours changes the new date to today's local midnight and returns it in milliseconds. The
 * comparison is strict: today at 00:00 gives false, today at 09:00 or any time tomorrow gives
 * true.
 */
const isLaterThanMidnight = (date: Date) => date.getTime() > new Date().setHours(0, 0, 0, 0)

/** Adds a baby to the account, or says for the first time who the baby is that the account already has. */
export const BabyCreateScreen = () => {
  const { mode, id } = useParams(Routes.babyCreate)
  const navigation = useNavigation()
  const userId = useAppSelector((state) => state.user.id)
  const [create] = useCreateBabyV3Mutation()
  const [update] = useUpdateBabyMutation()
  const [hasFailed, setHasFailed] = useState(false)
  useLanguage()
  useHeader({ titleTx: 'pageTitle.babyProfile', leftIcon: 'back' })

  const form = useForm<BabyValues>({
    initial: { name: '', dob: undefined, icon: defaultBabyIcon, colour: defaultBabyColor },
    // True marks a field as faulty. A name of exactly MAX_NAME characters still passes.
    check: ({ name, dob }) => ({ name: !name || name.length > MAX_NAME, dob: !dob }),
    onSubmit: async ({ dob, ...values }) => {
      // Narrows the type for the lines below, as dob is optional in the values.
      if (!dob) return
      const baby = { ...values, dob: birthDateText(dob) }
      // Takes away the message of an earlier attempt before the new one starts.
      setHasFailed(false)
      try {
        // The await has to stay inside the try: without it a rejected request would slip past the
        // catch and no message would show.
        await (mode === 'create' ? add(baby, dob) : change(baby))
      } catch {
        setHasFailed(true)
      }
    },
  })

  const add = async (baby: BabyChanges, dob: Date) => {
    // unwrap turns a failed mutation into a throw, so nothing below runs unless the baby was
    // created.
    const created = await create(baby).unwrap()
    if (userId) await attempt(() => removeBrazeSyncedData(userId))
    // The question screen needs the new baby's id, so an answer without one just leaves the form.
    if (!created.id) return goBack()
    // In place of the form: going back to it would add the baby a second time.
    navigation.dispatch(
      isLaterThanMidnight(dob)
        ? StackActions.replace(Routes.onboardingSuccess, { mode: 'create' })
        : StackActions.replace(Routes.onboardingQuestion, { id: created.id, mode: 'create' }),
    )
  }

  const change = async (baby: BabyChanges) => {
    // Caught in onSubmit, where it shows the same message as a failed request.
    if (!id) throw new Error('No baby to update')
    await update({ id, ...baby }).unwrap()
    goBack()
  }

  return (
    <FormPage
      footer={
        <>
          <AeroButton
            text={translate('welcomeScreen.ctaNext')}
            disabled={!form.isValid}
            loading={form.isSubmitting}
            onPress={form.submit}
          />
          {hasFailed && <ErrorMessage error={translate('error.createBabyErrorText1')} />}
        </>
      }
    >
      <Text tx="babyCreateScreen.title" accessibilityRole="header" style={styles.title} />
      <Text tx="babyCreateScreen.subtitle" style={styles.subtitle} />
      <BabyFields values={form.values} onChange={form.set} />
    </FormPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  title: { ...text.bold['2xl'], color: colors.brandPrimary, textAlign: 'center' },
  subtitle: { ...text.regular.base, color: colors.textLighter, textAlign: 'center', marginTop: 8 },
})
