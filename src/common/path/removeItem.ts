import { type SkillRemoval, stagesApi } from '@/core/rest'
import { store } from '@/core/store'

/** Takes something out of a skill and, from today on, out of the plan. False when the service refuses. */
export async function removeItem(
  place: { babyId: string; skillId: string },
  type: SkillRemoval['type'],
  { id, isFromSkill }: { id: string; isFromSkill: boolean },
): Promise<boolean> {
  const { updateSkillContent } = stagesApi.endpoints
  const request = updateSkillContent.initiate({ ...place, action: 'remove', type, items: [{ id, isFromSkill }] })
  const { data } = await store.dispatch(request)
  return data?.success === true
}

/** Stops the series of an allergen after a reaction in it, and marks the allergen as a possible allergy. False as above. */
export async function reportSerie(babyId: string, skillId: string, serieId: string): Promise<boolean> {
  const { reportAllergenV3 } = stagesApi.endpoints
  const { data } = await store.dispatch(reportAllergenV3.initiate({ babyId, skillId, serieId }))
  return data?.success === true
}
