import { ReactionButton, RoundPicture } from '@/common/path'
import type { SkillFoodOption } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { QuestionSheet, useSave, useSheetOf } from '@/ui'
import { smallPicture } from '../foodOptions'

interface StopIntroducingAllergenModalProps {
  /** The food of the allergen that is being introduced. */
  food: SkillFoodOption | undefined
  onSwitch: () => void
  /** False when the reaction could not be saved. */
  onReport: (food: SkillFoodOption) => Promise<boolean>
  onDismiss: () => void
}

/** One allergen at a time: asks before another takes the place of the one that is being introduced. */
export function StopIntroducingAllergenModal(props: StopIntroducingAllergenModalProps) {
  const { onSwitch, onReport, onDismiss } = props
  const { sheet, shown: food } = useSheetOf(props.food)
  const { isSaving, failure, save, forget } = useSave(
    translate('tastara.recipesDisplayAllergenSeriesActions.notReported'),
  )
  const report = async () => {
    if (food && (await save(() => onReport(food)))) sheet.current?.dismiss()
  }
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      header={food && <RoundPicture uri={smallPicture(food)} name={food.title} />}
      title={translate('tastara.stopIntroducingAllergenModal.title')}
      text={translate('tastara.stopIntroducingAllergenModal.description')}
      answer={translate('tastara.stopIntroducingAllergenModal.action1')}
      onAnswer={() => {
        onSwitch()
        sheet.current?.dismiss()
      }}
      isBusy={isSaving}
      failure={failure}
      otherAction={
        <ReactionButton
          text={translate('tastara.stopIntroducingAllergenModal.action2')}
          disabled={isSaving}
          onPress={report}
        />
      }
      onDismiss={() => {
        forget()
        onDismiss()
      }}
    />
  )
}
