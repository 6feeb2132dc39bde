/*
 * Asks the parent to confirm a worry about the listed allergens and reports them for the baby. The
 * sheet follows the list from its caller: it calls onSuccess after a report that was saved, and
 * onCancel when it is dismissed.
 */
import { AllergenPictures, reportAllergens } from '@/common/path'
import { translate, useLanguage } from '@/i18n'
import { namesOfAllergens } from '@/model/allergens'
import { QuestionSheet, useSave, useSheetOf } from '@/ui'

interface ReactionsSheetProps {
  /** Open while there are some. */
  allergens: readonly string[] | undefined
  babyId: string
  onSuccess: () => void
  onCancel: () => void
}

/** Leaves out of the plan what the parent is worried about, until a doctor says otherwise. */
export function ReactionsSheet({ allergens: wanted, babyId, onSuccess, onCancel }: ReactionsSheetProps) {
  const { sheet, shown: allergens = [] } = useSheetOf(wanted)
  const { isSaving, failure, save, forget } = useSave(
    translate('tastara.recipesDisplayAllergenSeriesActions.notReported'),
  )
  // A failed save doesn't reach onSuccess, so the caller doesn't move on and the sheet can show
  // the failure with the button still there for another try.
  const report = async () => {
    if (await save(() => reportAllergens(babyId, allergens))) onSuccess()
  }
  useLanguage()
  const texts = 'tastara.skillAllergensScreen.bottomSheetAllergen'
  // Picks both the description and the button; only the plural button lists the names.
  const isOne = allergens.length === 1
  return (
    <QuestionSheet
      sheet={sheet}
      header={<AllergenPictures allergens={allergens} mark="reaction" />}
      title={translate(`${texts}.title`)}
      text={translate(`${texts}.${isOne ? 'description' : 'descriptionMultiple'}`)}
      answer={
        isOne ? translate(`${texts}.cta`) : translate(`${texts}.ctaMultiple`, { foods: namesOfAllergens(allergens) })
      }
      onAnswer={report}
      isBusy={isSaving}
      failure={failure}
      other={translate(`${texts}.cancel`)}
      onDismiss={() => {
        forget()
        onCancel()
      }}
    />
  )
}
