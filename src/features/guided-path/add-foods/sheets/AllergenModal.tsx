import { RoundPicture } from '@/common/path'
import type { SkillFoodOption } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { QuestionSheet, useSheetOf } from '@/ui'
import { addFood } from '../choosing'
import { smallPicture } from '../foodOptions'

interface AllergenModalProps {
  formattedFood: SkillFoodOption | undefined
  /** The first stage of the path leaves allergens for later. */
  tastaraStage: boolean
  onDismiss: () => void
}

/** Tells of an allergen that is new to the baby before its food is chosen. */
export function AllergenModal({ formattedFood, tastaraStage, onDismiss }: AllergenModalProps) {
  const { sheet, shown: food } = useSheetOf(formattedFood)
  useLanguage()
  const texts = (['1', '2'] as const).map((part) =>
    translate(`tastara.addFoodsExploreMore.allergenDescription${tastaraStage ? 'Tastara' : 'Other'}${part}`),
  )
  return (
    <QuestionSheet
      sheet={sheet}
      header={food && <RoundPicture uri={smallPicture(food)} mark="caution" name={food.title} />}
      title={translate(`tastara.addFoodsExploreMore.${tastaraStage ? 'allergenTastara' : 'allergenOtherFoods'}`)}
      // The second paragraph has no words in every language.
      text={texts.filter(Boolean).join('\n\n')}
      answer={translate('tastara.addFoodsExploreMore.allergenAction1')}
      onAnswer={() => {
        if (food) addFood(food)
        sheet.current?.dismiss()
      }}
      other={translate('tastara.addFoodsExploreMore.allergenAction2')}
      onDismiss={onDismiss}
    />
  )
}
