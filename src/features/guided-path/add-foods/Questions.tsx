/*
 * Turns the one open question into the sheet that asks it. All four sheets stay mounted, and the
 * kind of the question decides which of them gets content; the others receive undefined. Answers
 * about a running series go straight to the store through chooseAllergen and reportSerie, and
 * dismissing a sheet calls onClose, so the caller owns the question.
 */
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { RetryAllergenSheet } from '../allergens/RetryAllergenSheet'
import { chooseAllergen, reportSerie } from './choosing'
import { AllergenModal } from './sheets/AllergenModal'
import { RefusedFoodModal } from './sheets/RefusedFoodModal'
import { StopIntroducingAllergenModal } from './sheets/StopIntroducingAllergenModal'
import type { Question } from './useChoosing'

interface QuestionsProps {
  question: Question | undefined
  skill: { babyId: string; skillId: string }
  isFirstStage: boolean
  allergenOfSerie: (serieId: string) => string | undefined
  onClose: () => void
}

const tellRetried = (allergen: string) =>
  CustomToast.show({ type: 'success', text1: translate('tastara.allergensScreen.reintroduce.toast', { allergen }) })

/** The sheets that stand between a press and the choice. */
export function Questions({ question, skill, isFirstStage, allergenOfSerie, onClose }: QuestionsProps) {
  // Gives the question back only if it is of the wanted kind, with the fields of that kind. The
  // cast is needed because TypeScript doesn't narrow a union by a generic kind.
  const asked = <Kind extends Question['kind']>(kind: Kind) =>
    question?.kind === kind ? (question as Extract<Question, { kind: Kind }>) : undefined
  // The food that waits while another series runs. Switching puts it in the place of the running
  // one; reporting takes the running one out and leaves this one unchosen.
  const next = asked('stop')?.next
  return (
    <>
      <AllergenModal formattedFood={asked('newAllergen')?.food} tastaraStage={isFirstStage} onDismiss={onClose} />
      <StopIntroducingAllergenModal
        food={asked('stop')?.running}
        onSwitch={() => next && chooseAllergen(next)}
        onReport={(food) => reportSerie({ ...skill, food, allergen: allergenOfSerie(food.serieId ?? '') })}
        onDismiss={onClose}
      />
      <RefusedFoodModal
        reason={question?.kind === 'highRisk' || question?.kind === 'noMeals' ? question.kind : undefined}
        onDismiss={onClose}
      />
      <RetryAllergenSheet
        babyId={skill.babyId}
        retry={asked('retry')?.retry}
        onRetried={tellRetried}
        onDismiss={onClose}
      />
    </>
  )
}
