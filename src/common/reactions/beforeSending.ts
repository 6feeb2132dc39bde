import { store } from '@/core/store'
import { type Chosen, mayHoldAllergen, partChoice } from '@/model/allergens'
import { reactionsNow, selectReactions } from './answer'

/**
 * What a choice is judged by right before it is sent: the other parent may have logged a reaction since it was made. What
 * holds no common allergen needs no question. When nobody can tell in time, it is what was known before, and not certain.
 */
export async function reactionsBeforeSending(babyId: string, holdsAllergen: boolean, patience?: number) {
  const now = holdsAllergen ? await reactionsNow(babyId, { patience }) : undefined
  return {
    reactions: now ?? selectReactions(store.getState(), babyId),
    isCertain: now !== undefined || !holdsAllergen,
  }
}

const A_LITTLE = 5000

/** For a plan and a shopping list: they don't wait long, nor fail for it. */
export async function partBeforeSending<Item extends Chosen>(babyId: string, choice: readonly Item[]) {
  const { reactions } = await reactionsBeforeSending(babyId, choice.some(mayHoldAllergen), A_LITTLE)
  return partChoice(choice, reactions)
}
