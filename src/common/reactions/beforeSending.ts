import { store } from '@/core/store'
import { allergensOfChosen, type Chosen, partChoice } from '@/model/allergens'
import { reactionsNow } from './answer'
import { selectReactions } from './answer/knowledge'

/**
 * What a choice is judged by right before it is sent: the other parent may have logged a reaction since it was made. What
 * holds no common allergen needs no question. When nobody can tell, it is what was known before, and not certain.
 */
export async function reactionsBeforeSending(babyId: string, holdsAllergen: boolean) {
  const now = holdsAllergen ? await reactionsNow(babyId) : undefined
  return {
    reactions: now ?? selectReactions(store.getState(), babyId),
    isCertain: now !== undefined || !holdsAllergen,
  }
}

/** For what does no harm when nobody can tell: it is marked wherever it shows. */
export async function partBeforeSending<Item extends Chosen>(babyId: string, choice: readonly Item[]) {
  const holdsAllergen = choice.some((item) => allergensOfChosen(item).length > 0)
  const { reactions } = await reactionsBeforeSending(babyId, holdsAllergen)
  return partChoice(choice, reactions)
}
