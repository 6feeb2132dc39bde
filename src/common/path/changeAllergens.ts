import { stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { nutsLeftOut, toAllergenId } from '@/model/allergens'

const { getCurrentSkills, markAllergenReported, markAllergenTolerated, retryAllergenV3 } = stagesApi.endpoints

/** What a parent can say of an allergen, by the status that it gets. */
const writes = { reported: markAllergenReported, done: markAllergenTolerated, 'not-started': retryAllergenV3 }

type Status = keyof typeof writes

async function write(babyId: string, allergens: readonly string[], status: Status): Promise<boolean> {
  for (const allergen of allergens) {
    const { data } = await store.dispatch(writes[status].initiate({ babyId, allergen: toAllergenId(allergen) }))
    if (!data?.success) return false
  }
  return true
}

/**
 * Before one nut is taken back: what counts only because every other nut does has to be reported itself, or it would be
 * cleared without anybody having said so.
 */
export const reportNutsLeftOut = (babyId: string): Promise<boolean> => {
  const { data } = getCurrentSkills.select({ babyId })(store.getState())
  return write(babyId, nutsLeftOut(data?.babyAllergens ?? []), 'reported')
}

/** One after another; false at the first that could not be saved, and the others are left as they were. */
export const changeAllergens = async (babyId: string, allergens: readonly string[], status: Status): Promise<boolean> =>
  (status === 'reported' || (await reportNutsLeftOut(babyId))) && write(babyId, allergens, status)
