/*
 * Loads the active baby, then shows a form filled with what is already known about it and saves
 * the answers to that same baby. Without an active baby the form still opens with blank fields,
 * and submitting goes on to the tabs without saving. A failed save keeps the parent on the form
 * with an error, so nothing typed is lost by leaving.
 */
import { StyleSheet } from 'react-native'
import { FailedScreen } from '@/common/FailedScreen'
import { Routes, resetRoot } from '@/core/navigation'
import { babiesApi, dataOf, known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { BabyRecord } from '@/model/babies'
import { AeroButton, aeroTheme, ErrorHandler, Loading, Text } from '@/ui'
import { FormPage } from '../../forms/FormPage'
import { useForm } from '../../forms/useForm'
import { BabyFields, type BabyValues } from './BabyFields'
import { birthDateText, MAX_NAME, readBirthDate } from './birthDate'

/** Until the questionnaire's own screens stand, a new parent describes the first baby here and goes on to the tabs. */
export const FirstBabyScreen = () => {
  // May be empty, and both the choice of view below and the submit handler allow for that.
  const babyId = useAppSelector(selectActiveBabyId)
  const baby = known(useGetBabyQuery(babyId))
  if (baby.state === 'failed') return <FailedScreen onRetry={baby.retry} />
  // Waiting makes sense only when there is an id to load. The form is not mounted while the baby
  // loads, so its initial values can already hold the loaded record.
  return babyId && baby.state === 'loading' ? <Loading /> : <FirstBabyForm babyId={babyId} baby={dataOf(baby)} />
}

const FirstBabyForm = ({ babyId, baby }: { babyId: string; baby?: BabyRecord }) => {
  const [update] = babiesApi.useUpdateBabyMutation()
  useLanguage()

  // Every field has a fallback, because the record may be absent or only partly filled in.
  const form = useForm<BabyValues>({
    initial: {
      name: baby?.name ?? '',
      dob: readBirthDate(baby?.dob),
      icon: baby?.icon ?? '',
      colour: baby?.colour ?? '',
    },
    // True marks a fault: the name must have between 1 and MAX_NAME characters, and a date must be
    // set.
    check: ({ name, dob }) => ({ name: !name || name.length > MAX_NAME, dob: !dob }),
    onSubmit: async ({ dob, ...values }) => {
      try {
        // unwrap throws when the update fails, which skips the navigation below and leads to the
        // error message.
        if (babyId && dob) await update({ id: babyId, ...values, dob: birthDateText(dob) }).unwrap()
        // Replaces the whole navigation state with the tabs as its single route, so going back
        // can't lead to this form again.
        resetRoot({ index: 0, routes: [{ name: Routes.tabs }] })
      } catch (error) {
        ErrorHandler({
          text1: translate('error.createBabyErrorText1'),
          text2: translate('error.PleaseTryAgainOrEmailForSupport'),
          error,
        })
      }
    },
  })

  return (
    <FormPage
      footer={
        <AeroButton
          text={translate('tastara.onboardingV3.profileName.cta')}
          disabled={!form.isValid}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
      }
    >
      <Text tx="tastara.onboardingV3.profileGender.title" accessibilityRole="header" style={styles.title} />
      <Text tx="tastara.onboardingV3.profileGender.description" style={styles.line} />
      <BabyFields values={form.values} onChange={form.set} />
    </FormPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  title: { ...text.bold['2xl'], color: colors.brandPrimary, textAlign: 'center' },
  line: { ...text.regular.base, color: colors.textLighter, textAlign: 'center', marginTop: 8 },
})
