/*
 * Frames a single question about an added baby: header, title with the baby's name, the answer
 * control as children, and a button to go on. The calling screen owns the answer and the saving;
 * this page only reflects them in the button and reports its press.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useGetBabyQuery } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { capitalizeFirstLetter } from '@/model/texts'
import { AeroButton, aeroTheme, FormPage, Text, useHeader } from '@/ui'

interface AddedBabyPageProps {
  /**
   * Translated with a `name` parameter, which a text can use to address the baby.
   */
  question: TranslationKey
  babyId: string
  cta: TranslationKey
  /**
   * While false, the button is disabled.
   */
  hasAnswer: boolean
  isSaving: boolean
  onNext: () => void
  children: ReactNode
}

/** A baby without a name is called by the word for baby. */
export const shownName = (name = ''): string =>
  capitalizeFirstLetter(name.trim() ? name : translate('tastara.babyName'))

/** One question about a baby that has just been added. */
export function AddedBabyPage(props: AddedBabyPageProps) {
  const { question, babyId, cta, hasAnswer, isSaving, onNext, children } = props
  // `currentData` is undefined while another baby's record loads, so a former baby's name doesn't
  // show; the title uses the word for baby meanwhile.
  const { currentData: baby } = useGetBabyQuery(babyId)
  useLanguage()
  useHeader({ titleTx: 'common.createBabyProfile', leftIcon: 'back' })
  return (
    <FormPage
      contentStyle={styles.content}
      footer={<AeroButton text={translate(cta)} disabled={!hasAnswer} loading={isSaving} onPress={onNext} />}
    >
      <Text
        accessibilityRole="header"
        text={translate(question, { name: shownName(baby?.name) })}
        style={styles.title}
      />
      {children}
    </FormPage>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 24 },
  title: { ...text.bold['3xl'], color: colors.brandPrimary },
})
