import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { holdsEveryNut, namesOfAllergens } from '@/model/allergens'
import { aeroTheme, Text, useSave, useSheetOf } from '@/ui'
import { AllergenPictures } from './AllergenPictures'
import { changeAllergens } from './changeAllergens'
import { QuestionSheet } from './QuestionSheet'
import { RoundPicture } from './RoundPicture'

interface ReportAllergenBottomSheetProps {
  babyId: string
  /** What the baby may have reacted to: of a food, its `allergensToReport`. The sheet is open while there are some. */
  allergens: readonly string[] | undefined
  /** Of the one food or meal that the baby had, in place of the allergens' own pictures. */
  picture?: string
  /** Where a report goes another way than one allergen after another. False when it is not saved. */
  onReport?: () => Promise<boolean>
  /** Everything is reported. */
  onSuccess: () => void
  /** After every close, also that after a success: the caller then takes the allergens away. */
  onCancel: () => void
}

/** Marks allergens as possible allergies: nothing with them is offered any more until the parent tries again. */
export function ReportAllergenBottomSheet(props: ReportAllergenBottomSheetProps) {
  const { babyId, picture, onReport, onSuccess, onCancel } = props
  const { sheet, shown: allergens = [] } = useSheetOf(props.allergens?.length ? props.allergens : undefined)
  const names = namesOfAllergens(allergens)
  const { isSaving, failure, save, forget } = useSave(
    translate('tastara.recipesDisplayAllergenSeriesActions.notReported'),
  )
  const report = async () => {
    if (await save(() => onReport?.() ?? changeAllergens(babyId, allergens, 'reported'))) onSuccess()
  }
  useLanguage()

  return (
    <QuestionSheet
      sheet={sheet}
      header={
        picture ? (
          <RoundPicture uri={picture} mark="reaction" name={names} />
        ) : (
          <AllergenPictures allergens={allergens} mark="reaction" />
        )
      }
      title={translate('tastara.recipesDisplayAllergenSeriesActions.bottomsheet.title')}
      answer={translate('tastara.skillAllergensScreen.bottomSheetAllergen.cta')}
      onAnswer={report}
      isBusy={isSaving}
      failure={failure}
      other={translate('tastara.skillAllergensScreen.bottomSheetAllergen.cancel')}
      onDismiss={() => {
        forget()
        onCancel()
      }}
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

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
  names: { ...text.semibold.base, color: colors.textLighter },
  next: { marginTop: 12 },
})
