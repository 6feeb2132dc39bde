/*
 * Puts the question whether allergens count as possible allergies into a `QuestionSheet`, and
 * offers the message that confirms a report. Nothing is saved here: the caller opens the sheet,
 * handles its answer and passes in the busy state and any failure. `ReportQuestion` and
 * `tellReported` name the allergens through the same helper, so both word them alike.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { holdsEveryNut, namesOfAllergens } from '@/model/allergens'
import { aeroTheme, CustomToast, QuestionSheet, Text } from '@/ui'
import { AllergenPictures } from './AllergenPictures'
import { RoundPicture } from './RoundPicture'

/**
 * What the caller still decides, such as `onAnswer`, `isBusy` and `onDismiss`. The five props left
 * out are filled in below, and the type keeps a caller from passing them in vain.
 */
type Sheet = Omit<ComponentProps<typeof QuestionSheet>, 'header' | 'title' | 'answer' | 'other' | 'children'>

interface ReportQuestionProps extends Sheet {
  allergens: readonly string[]
  /** Of the one food or meal that the baby had, in place of the allergens' own pictures. */
  picture?: string
  /**
   * Replaces the usual words of the declining button.
   */
  cancel?: string
}

/** Asks whether allergens are to be marked as possible allergies, or left as they are. */
export function ReportQuestion({ allergens, picture, cancel, ...sheet }: ReportQuestionProps) {
  // One string for all allergens, used under the single picture and inside the sentence.
  const names = namesOfAllergens(allergens)
  useLanguage()
  // The name is a `Text` within a `Text`, so it runs on in the sentence and wraps with it. The
  // paragraph about nuts is added only when the allergens hold every nut.
  return (
    <QuestionSheet
      {...sheet}
      header={
        picture ? (
          <RoundPicture uri={picture} mark="reaction" name={names} />
        ) : (
          <AllergenPictures allergens={allergens} mark="reaction" />
        )
      }
      title={translate('tastara.recipesDisplayAllergenSeriesActions.bottomsheet.title')}
      answer={translate('tastara.skillAllergensScreen.bottomSheetAllergen.cta')}
      other={cancel ?? translate('tastara.skillAllergensScreen.bottomSheetAllergen.cancel')}
    >
      <Text style={styles.text}>
        {translate('tastara.recipesDisplayAllergenSeriesActions.bottomsheet.description1Start')}
        <Text text={names} style={styles.names} />
        {translate('tastara.recipesDisplayAllergenSeriesActions.bottomsheet.description1End')}
      </Text>
      {holdsEveryNut(allergens) && (
        <Text tx="tastara.recipesDisplayAllergenSeriesActions.anyNut" style={[styles.text, styles.next]} />
      )}
    </QuestionSheet>
  )
}

/** Says what counts as a possible allergy from now on. */
export const tellReported = (allergens: readonly string[]) =>
  CustomToast.show({
    message: translate('tastara.recipesDisplayAllergenSeriesActions.reported', {
      allergens: namesOfAllergens(allergens),
    }),
  })

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
  names: { ...text.semibold.base, color: colors.textLighter },
  next: { marginTop: 12 },
})
