import { StyleSheet } from 'react-native'
import { AllergenPictures, changeAllergens } from '@/common/path'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, QuestionSheet, Text, useSave, useSheetOf } from '@/ui'

interface AllergenToleranceBottomSheetProps {
  /** Open while there are some. */
  allergens: readonly string[] | undefined
  babyId: string
  babyName: string | undefined
  onSuccess: () => void
  onCancel: () => void
}

/** Says how to go on with allergens that the baby tolerates, and remembers them. */
export function AllergenToleranceBottomSheet(props: AllergenToleranceBottomSheetProps) {
  const { babyId, onSuccess, onCancel } = props
  const { sheet, shown: allergens = [] } = useSheetOf(props.allergens)
  const { isSaving, failure, save, forget } = useSave(translate('tastara.skillAllergensScreen.notSaved'))
  const remember = async () => {
    if (await save(() => changeAllergens(babyId, allergens, 'done'))) onSuccess()
  }
  useLanguage()
  const texts = 'tastara.skillAllergensScreen.bottomSheetTolerance'
  const babyName = props.babyName || translate(`${texts}.baby`)
  return (
    <QuestionSheet
      sheet={sheet}
      header={<AllergenPictures allergens={allergens} mark="known" />}
      title={translate(`${texts}.title`)}
      text={translate(`${texts}.${allergens.length === 1 ? 'descriptionSingle' : 'descriptionMultiple'}`, { babyName })}
      answer={translate(`${texts}.cta`)}
      onAnswer={remember}
      isBusy={isSaving}
      failure={failure}
      other={translate(`${texts}.cancel`)}
      onDismiss={() => {
        forget()
        onCancel()
      }}
    >
      <Text text={translate(`${texts}.warningText`, { babyName })} style={styles.warning} />
    </QuestionSheet>
  )
}

const styles = StyleSheet.create({
  warning: {
    ...aeroTheme.text.regular.base,
    marginTop: 12,
    textAlign: 'center',
    color: aeroTheme.colors.textLighter,
  },
})
