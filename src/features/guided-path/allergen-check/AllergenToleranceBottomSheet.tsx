import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AllergenPictures, changeAllergens, QuestionSheet } from '@/common/path'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text, useBusy, useSheetOf } from '@/ui'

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
  const [hasFailed, setHasFailed] = useState(false)
  const [isSaving, save] = useBusy(async () => {
    setHasFailed(false)
    if (await changeAllergens(babyId, allergens, 'done')) onSuccess()
    else setHasFailed(true)
  })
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
      onAnswer={save}
      isBusy={isSaving}
      failure={hasFailed && translate('tastara.skillAllergensScreen.notSaved')}
      other={translate(`${texts}.cancel`)}
      onDismiss={() => {
        setHasFailed(false)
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
