import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { type TranslationKey, useLanguage } from '@/i18n'
import { isOwnFood } from '@/model/foods'
import { aeroTheme, FormPage, useHeader } from '@/ui'
import { DayBar } from './DayBar'
import { FoodBand } from './FoodBand'
import type { FilledForm } from './useLogForm'

interface LogPageProps {
  titleTx: TranslationKey
  form: FilledForm
  /** What follows stands where the thumb reaches it. */
  isLow?: boolean
  children: ReactNode
  footer: ReactNode
}

/** Which food it is, and the day of its log: the same above every form. The food makes room for the keyboard. */
export function LogPage({ titleTx, form, isLow = false, children, footer }: LogPageProps) {
  const { food, values, change, isSaving } = form
  useHeader({ titleTx, leftIcon: 'back' })
  useLanguage()
  return (
    <FormPage
      heading={<FoodBand food={food} />}
      footer={footer}
      contentStyle={[styles.content, form.isCorrection && styles.grey]}
    >
      <DayBar
        calendarKey={values.calendarKey}
        disabled={isSaving}
        onChange={(calendarKey) => change({ calendarKey })}
      />
      {!isOwnFood(food) && <AllergiesNotKnown />}
      <View style={[styles.body, isLow && styles.low]}>{children}</View>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 0, paddingHorizontal: 0 },
  grey: { backgroundColor: aeroTheme.colors.backgroundSecondary },
  body: { paddingTop: 16 },
  low: { flex: 1, justifyContent: 'center' },
})
