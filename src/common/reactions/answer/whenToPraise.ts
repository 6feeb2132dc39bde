import { selectActiveBabyId, store } from '@/core/store'
import type { AllergenAnswer } from '@/model/allergens'
import { isToastShown } from '@/ui'
import { whenQuiet } from '@/ui/quiet'
import { reactionsAfter } from './reactionsAfter'

/**
 * For a celebration or a badge: waits until its own baby is in front, until the baby's reactions are known that were asked
 * for after a moment, and until it disturbs nobody. Answers what to ask then: only what is "fine" is praised. A badge comes `last`, after the celebrations.
 */
export async function whenToPraise(
  babyId: string,
  moment: number,
  last = false,
): Promise<(allergens: readonly string[]) => AllergenAnswer> {
  const isInFront = () => selectActiveBabyId(store.getState()) === babyId
  for (;;) {
    const answerFor = await reactionsAfter(babyId, moment)
    if (await whenQuiet(isInFront, () => !isToastShown(), last)) return answerFor
  }
}
