/*
 * Fills the shared RemovalSheet for a food that holds an allergen, and adds a way to report a
 * reaction instead of removing it. It keeps no record of the answer: removing, reporting and
 * closing are all passed to the owner, which also supplies the busy state and the failure.
 */
import { ReactionButton, RemovalSheet } from '@/common/path'
import type { SkillFood } from '@/core/rest'
import { translate } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { useSheetOf } from '@/ui'

interface DeleteAllergenFoodBottomSheetProps {
  food: SkillFood | undefined
  loading: boolean
  failure: string | false
  /**
   * Receives whether the parent wants to be spared this question in future.
   */
  onDiscard: (isSilenced: boolean) => void
  /** With everything in the food that the baby may have reacted to. */
  onReportAllergen: (allergens: string[]) => void
  onDismiss: () => void
}

/** A food with an allergen takes the series along that introduces it. */
export function DeleteAllergenFoodBottomSheet(props: DeleteAllergenFoodBottomSheetProps) {
  const { loading, failure, onDiscard, onReportAllergen, onDismiss } = props
  const { sheet, shown: food } = useSheetOf(props.food)
  // Decides the second button: with allergens to report it is the reaction button, with an empty
  // list it is a plain cancel.
  const allergens = food ? allergensToReport(food) : []
  const texts = 'tastara.homeScreen.deleteAllergenFoodFromMyFoodsBottomSheet'
  return (
    <RemovalSheet
      sheet={sheet}
      name={food?.title ?? ''}
      picture={getImageUrl(food?.image, '?w=120&h=120')}
      title={translate(`${texts}.title`)}
      text={translate(`${texts}.description`)}
      answer={translate(`${texts}.acceptCta`)}
      isBusy={loading}
      failure={failure}
      onAnswer={onDiscard}
      cancel={allergens.length > 0 ? undefined : translate('common.cancel')}
      otherAction={
        allergens.length > 0 && (
          <ReactionButton
            text={translate(`${texts}.markAsAllergicCta`)}
            disabled={loading}
            onPress={() => onReportAllergen(allergens)}
          />
        )
      }
      onDismiss={onDismiss}
    />
  )
}
