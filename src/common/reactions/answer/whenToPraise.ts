import { selectActiveBabyId, store } from '@/core/store'
import type { AllergenAnswer } from '@/model/allergens'
import { isToastShown } from '@/ui'
import { whenQuiet } from '@/ui/quiet'
import { reactionsAfter } from './reactionsAfter'

/**
 * For a celebration or a badge. Waits until its baby is in front, until the answers have come that were asked for after a
 * moment and tell of the baby's reactions, and until it disturbs nobody. Resolves to `answerFor`: only what is "fine" is
 * praised. A badge comes `last`, after the celebrations.
 */
export async function whenToPraise(
  babyId: string,
  moment: number,
  last = false,
): Promise<(allergens: readonly string[] | undefined) => AllergenAnswer> {
  const isInFront = () => selectActiveBabyId(store.getState()) === babyId
  for (;;) {
    const answerFor = await reactionsAfter(babyId, moment)
    if (await whenQuiet(isInFront, () => !isToastShown(), last)) return answerFor
  }
}
