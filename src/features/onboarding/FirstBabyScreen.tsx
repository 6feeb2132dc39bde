/*
 * Collects the name and birth date of the active baby, saves them and opens the tabs. The outer
 * screen waits for the stored baby, so that the form inside mounts with those values at hand. From
 * there `useForm` holds the name and date, the date picker writes into it, and its submit handler
 * updates the baby before it resets navigation.
 */
import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type BabyRecord, useGetBabyQuery } from '@/account'
import { FormPage, TextField, useForm } from '@/account/forms'
import { babiesApi } from '@/account/state'
import { Routes, resetRoot } from '@/core/navigation'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { getLongDate, translate, useLanguage } from '@/i18n'
import { DatePicker } from '@/platform'
import { AeroButton, aeroTheme, ErrorHandler, Loading, Text, typography } from '@/ui'

/**
 * Caps typing in the name field; the trim on submit can only make the name shorter.
 */
const MAX_NAME = 20

/** Until the questionnaire's own screens stand, a new parent names the first baby here and goes on to the tabs. */
export const FirstBabyScreen = () => {
  const babyId = useAppSelector(selectActiveBabyId)
  // Without an active baby the query is skipped, so nothing is loading and the form opens empty.
  const { data: baby, isLoading } = useGetBabyQuery(babyId, { skip: !babyId })
  // Rendering the form earlier would mount it with an empty name and no date, as `initial` is
  // built from `baby`.
  if (isLoading) return <Loading />
  return <BabyForm babyId={babyId} baby={baby} />
}

/**
 * `dob` is null until a date is known, which the check below treats as unanswered.
 */
type Values = { name: string; dob: Date | null }

/**
 * A missing date becomes '', which `parseISO` turns into an invalid date, so the result is null.
 * '2024-03-05' gives local midnight of that day.
 */
const dateOf = (dob = '') => (isValid(parseISO(dob)) ? parseISO(dob) : null)

const BabyForm = ({ babyId, baby }: { babyId: string; baby?: BabyRecord }) => {
  const [update] = babiesApi.useUpdateBabyMutation()
  const [isPicking, setIsPicking] = useState(false)
  useLanguage()

  const form = useForm<Values>({
    initial: { name: baby?.name ?? '', dob: dateOf(baby?.dob) },
    // True marks a field that is still missing: a name of two spaces trims to '' and counts as
    // missing, as does a null date.
    check: ({ name, dob }) => ({ name: !name.trim(), dob: !dob }),
    onSubmit: async ({ name, dob }) => {
      try {
        // `unwrap` makes a refused update throw. Without it the mutation would resolve with an
        // error inside, and the tabs would open as if the baby had been saved.
        if (babyId && dob) await update({ id: babyId, name: name.trim(), dob: formatISO(dob) }).unwrap()
        // The tabs become the only route, so there is no way back to this form.
        resetRoot({ index: 0, routes: [{ name: Routes.tabs }] })
      } catch (error) {
        // The reset was not reached, so the parent is still on the form and can submit again.
        ErrorHandler({
          text1: translate('error.createBabyErrorText1'),
          text2: translate('error.PleaseTryAgainOrEmailForSupport'),
          error,
        })
      }
    },
  })
  // While this is null the field shows the prompt and the picker starts from today. That day is
  // only a starting point: it enters the form when the picker calls `onChange`.
  const { dob } = form.values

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
      <View style={styles.fields}>
        <TextField
          label={translate('tastara.onboardingV3.profileName.title')}
          placeholder={translate('tastara.onboardingV3.profileName.placeholder')}
          maxLength={MAX_NAME}
          autoCorrect={false}
          {...form.input('name')}
        />
        <View>
          <Text tx="tastara.onboardingV3.profileBirthDate.title" style={styles.label} />
          <Pressable accessibilityRole="button" onPress={() => setIsPicking(true)} style={styles.date}>
            <Text
              text={dob ? getLongDate(dob) : translate('common.selectDate')}
              style={[styles.dateText, !dob && styles.empty]}
            />
          </Pressable>
        </View>
      </View>
      <Text style={styles.hint}>
        {translate('tastara.onboardingV3.profileGender.info1')}
        {translate('tastara.onboardingV3.profileGender.info2')}
      </Text>
      <DatePicker
        isOpen={isPicking}
        value={dob ?? new Date()}
        doneLabel={translate('common.confirm')}
        onChange={(date) => form.set('dob', date)}
        onClose={() => setIsPicking(false)}
      />
    </FormPage>
  )
}

const { colors, text } = aeroTheme
/**
 * `empty` follows `dateText` in the style array, so its colour wins while no date is chosen.
 */
const styles = StyleSheet.create({
  title: { ...text.semibold['2xl'], color: colors.brandPrimary, textAlign: 'center' },
  line: { ...text.regular.base, color: colors.textLighter, textAlign: 'center', marginTop: 8, marginBottom: 32 },
  fields: { gap: 24 },
  label: { ...text.regular.sm, color: colors.brandPrimary, marginBottom: 4 },
  date: { borderWidth: 1, borderColor: colors.borderPrimary, borderRadius: 16, padding: 12 },
  dateText: { fontFamily: typography.primary.medium, fontSize: 16, color: colors.brandPrimary },
  empty: { color: colors.backgroundAlternativeTertiary },
  hint: { ...text.regular.sm, color: colors.textLighter, textAlign: 'center', marginTop: 32 },
})
