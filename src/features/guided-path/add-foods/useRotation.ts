/*
 * Works out which allergens to suggest for rotation from the baby's progress, and holds the
 * suggestion back while the current choice contains a series of one of them. Nothing is suggested
 * until the knowledge is certain.
 */
import { serieOfAllergen } from '@/common/path'
import { selectChoice } from '@/common/skill-choice'
import { useAppSelector } from '@/core/store'
import { calculateIsBabyAllergic, ROTATION_ALLERGENS } from '@/model/allergens'
import type { PathKnowledge } from './useAllergenKnowledge'

const isToStay = (allergen: string) => ROTATION_ALLERGENS.some((one) => one === allergen)

const allergensToKeep = ({ progress, allergies, suspects }: PathKnowledge): string[] =>
  Object.keys(progress).filter(
    (allergen) =>
      progress[allergen] === 'done' &&
      isToStay(allergen) &&
      [allergies, suspects].every((avoided) => !calculateIsBabyAllergic([allergen], avoided)),
  )

/** The allergens that the baby knows and that are to stay on the menu, unless one of them is being introduced again. */
export function useRotation(knowledge: PathKnowledge | undefined) {
  const { selectedAllergenFoods } = useAppSelector(selectChoice)
  const allergens = knowledge?.isCertain ? allergensToKeep(knowledge) : []
  // An allergen without a series adds no id. The ids are returned even when the suggestion is held
  // back, as they are what tells that it was begun again.
  const serieIds = allergens.flatMap((allergen) => serieOfAllergen(knowledge?.series, allergen)?.sys.id ?? [])
  const isBegunAgain = selectedAllergenFoods.some(({ serieId }) => serieId && serieIds.includes(serieId))
  return { allergens: isBegunAgain ? [] : allergens, serieIds }
}
