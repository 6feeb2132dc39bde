import { serieOfAllergen } from '@/common/path'
import { selectChoice } from '@/common/skill-choice'
import { useAppSelector } from '@/core/store'
import { calculateIsBabyAllergic, ROTATION_ALLERGENS } from '@/model/allergens'
import type { PathKnowledge } from './useAllergenKnowledge'

const isToStay = (allergen: string) => ROTATION_ALLERGENS.some((one) => one === allergen)

/** The allergens that the baby knows and that are to stay on the menu, unless one of them is being introduced again. */
export function useRotation(knowledge: PathKnowledge | undefined) {
  const { selectedAllergenFoods } = useAppSelector(selectChoice)
  const { progress = {}, allergies, suspects, series } = knowledge?.isCertain ? knowledge : {}
  const allergens = Object.keys(progress).filter(
    (allergen) =>
      progress[allergen] === 'done' &&
      isToStay(allergen) &&
      [allergies, suspects].every((avoided) => !calculateIsBabyAllergic([allergen], avoided)),
  )
  const serieIds = allergens.flatMap((allergen) => serieOfAllergen(series, allergen)?.sys.id ?? [])
  const isBegunAgain = selectedAllergenFoods.some(({ serieId }) => serieId && serieIds.includes(serieId))
  return { allergens: isBegunAgain ? [] : allergens, serieIds }
}
