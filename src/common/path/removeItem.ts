import { type SkillRemoval, stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { toAllergenId } from '@/model/allergens'
import { runningSeries } from '@/model/path'

/** Takes something out of a skill and, from today on, out of the plan. False when the service refuses. */
export async function removeItem(
  place: { babyId: string; skillId: string },
  type: SkillRemoval['type'],
  { id, isFromSkill }: { id: string; isFromSkill: boolean },
): Promise<boolean> {
  const { updateSkillContent } = stagesApi.endpoints
  const request = updateSkillContent.initiate({ ...place, action: 'remove', type, items: [{ id, isFromSkill }] })
  const { error } = await store.dispatch(request)
  return !error
}

type Seen = SkillRemoval['items'][number] & { skillId: string; allergen: string }

/**
 * Stops introducing the allergen of a series, in whatever skills it is under way. The one that the parent has seen goes
 * last: after a refusal it is still there, to try again.
 */
export async function stopSerie(babyId: string, seen: Seen): Promise<boolean> {
  const { data } = stagesApi.endpoints.getCurrentSkills.select({ babyId })(store.getState())
  const others = runningSeries(data?.activeSkills ?? []).filter(
    ({ skillId, serie }) =>
      toAllergenId(serie.allergen) === toAllergenId(seen.allergen) &&
      !(skillId === seen.skillId && serie.id === seen.id),
  )
  for (const { skillId, serie } of [...others, { skillId: seen.skillId, serie: seen }]) {
    if (!(await removeItem({ babyId, skillId }, 'serie', serie))) return false
  }
  return true
}

/** Stops the series of an allergen after a reaction in it, and marks the allergen as a possible allergy. False as above. */
export async function reportSerie(babyId: string, skillId: string, serieId: string): Promise<boolean> {
  const { reportAllergenV3 } = stagesApi.endpoints
  const { error } = await store.dispatch(reportAllergenV3.initiate({ babyId, skillId, serieId }))
  return !error
}
