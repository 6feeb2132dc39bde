import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { getAllergenStatus, toAllergenId } from '@/model/allergens'

const { markAllergenReported, markAllergenTolerated, retryAllergenV3, getCurrentSkills } = stagesApi.endpoints

/** What a parent can say of an allergen, by the status that it gets. */
const writes = { reported: markAllergenReported, done: markAllergenTolerated, 'not-started': retryAllergenV3 }

type Status = keyof typeof writes

async function changeAllergen(babyId: string, allergen: string, status: Status): Promise<boolean> {
  const { data } = await store.dispatch(writes[status].initiate({ babyId, allergen }))
  if (data) return data.success
  // The answer may have got lost after the work was done.
  const current = await store.dispatch(getCurrentSkills.initiate({ babyId }, { subscribe: false, forceRefetch: true }))
  return current.isSuccess && getAllergenStatus(allergen, current.data.babyAllergens) === status
}

/** One after another; false at the first that could not be saved, and the others are left as they were. */
export async function changeAllergens(babyId: string, allergens: readonly string[], status: Status): Promise<boolean> {
  for (const allergen of allergens) {
    if (!(await changeAllergen(babyId, toAllergenId(allergen), status))) return false
  }
  return true
}
