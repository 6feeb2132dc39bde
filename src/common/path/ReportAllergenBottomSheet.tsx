import { translate } from '@/i18n'
import { useSave, useSheetOf } from '@/ui'
import { ReportQuestion } from './ReportQuestion'
import { reportAllergens } from './reportAllergens'

interface ReportAllergenBottomSheetProps {
  babyId: string
  /** What the baby may have reacted to: of a food, its `allergensToReport`. The sheet is open while there are some. */
  allergens: readonly string[] | undefined
  /** Of the one food or meal that the baby had, in place of the allergens' own pictures. */
  picture?: string
  /** In place of "Don't mark as allergic". */
  cancel?: string
  /** Where a report goes another way than one allergen after another. False when it is not saved. */
  onReport?: () => Promise<boolean>
  /** Everything is reported. */
  onSuccess: () => void
  /** After every close, also that after a success: the caller then takes the allergens away. */
  onCancel: () => void
}

/** Marks allergens as possible allergies: nothing with them is offered any more until the parent tries again. */
export function ReportAllergenBottomSheet(props: ReportAllergenBottomSheetProps) {
  const { babyId, picture, cancel, onReport, onSuccess, onCancel } = props
  const { sheet, shown: allergens = [] } = useSheetOf(props.allergens?.length ? props.allergens : undefined)
  const { isSaving, failure, save, forget } = useSave(
    translate('tastara.recipesDisplayAllergenSeriesActions.notReported'),
  )
  const report = async () => {
    if (await save(() => onReport?.() ?? reportAllergens(babyId, allergens))) onSuccess()
  }
  return (
    <ReportQuestion
      sheet={sheet}
      allergens={allergens}
      picture={picture}
      cancel={cancel}
      onAnswer={report}
      isBusy={isSaving}
      failure={failure}
      onDismiss={() => {
        forget()
        onCancel()
      }}
    />
  )
}
