import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { holdsEveryNut, namesOfAllergens } from '@/model/allergens'
import { AeroBottomSheet, AeroButton, aeroTheme, Text, useBottomSheetModalRef, useBusy, useLast } from '@/ui'
import { AllergenPictures } from './AllergenPictures'
import { changeAllergens } from './changeAllergens'
import { ErrorNote } from './ErrorNote'
import { RoundPicture } from './RoundPicture'

interface ReportAllergenBottomSheetProps {
  babyId: string
  /** What the baby may have reacted to: of a food, its `allergensToReport`. The sheet is open while there are some. */
  allergens: readonly string[] | undefined
  /** Of the one food that the baby had, in place of the allergens' own pictures. */
  picture?: string
  /** Everything is reported. */
  onSuccess: () => void
  /** After every close, also that after a success: the caller then takes the allergens away. */
  onCancel: () => void
}

/** Marks allergens as possible allergies: nothing with them is offered any more until the parent tries again. */
export function ReportAllergenBottomSheet(props: ReportAllergenBottomSheetProps) {
  const { babyId, picture, onSuccess, onCancel } = props
  const wanted = props.allergens?.length ? props.allergens : undefined
  const allergens = useLast(wanted) ?? []
  const names = namesOfAllergens(allergens)
  const sheet = useBottomSheetModalRef()
  const [hasFailed, setHasFailed] = useState(false)
  const [isReporting, report] = useBusy(async () => {
    setHasFailed(false)
    if (await changeAllergens(babyId, allergens, 'reported')) onSuccess()
    else setHasFailed(true)
  })
  useLanguage()

  const isOpen = Boolean(wanted)
  useEffect(() => {
    if (isOpen) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isOpen, sheet])

  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={translate('tastara.recipesDisplayAllergenSeriesActions.bottomsheet.title')}
      customHeader={
        picture ? (
          <RoundPicture uri={picture} mark="reaction" name={names} />
        ) : (
          <AllergenPictures allergens={allergens} mark="reaction" />
        )
      }
      bottomSheetActions={
        <>
          {hasFailed && <ErrorNote text={translate('tastara.recipesDisplayAllergenSeriesActions.notReported')} />}
          <AeroButton
            text={translate('tastara.skillAllergensScreen.bottomSheetAllergen.cta')}
            loading={isReporting}
            onPress={report}
          />
          <AeroButton
            variant="tertiary"
            text={translate('tastara.skillAllergensScreen.bottomSheetAllergen.cancel')}
            onPress={() => sheet.current?.dismiss()}
          />
        </>
      }
      onDismiss={() => {
        setHasFailed(false)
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
    </AeroBottomSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
  names: { ...text.semibold.base, color: colors.textLighter },
  next: { marginTop: 12 },
})
