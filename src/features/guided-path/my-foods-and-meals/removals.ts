import { type SkillFood, type SkillRemoval, type SkillSerie, stagesApi } from '@/core/rest'
import { store } from '@/core/store'
import { serieToStop } from '@/model/path'

type Item = { id: string; isFromSkill: boolean }
type Place = { babyId: string; skillId: string }

/** Takes something out of a skill and, from today on, out of the plan. False when the service refuses. */
export async function removeItem(
  place: Place,
  type: SkillRemoval['type'],
  { id, isFromSkill }: Item,
): Promise<boolean> {
  const { updateSkillContent } = stagesApi.endpoints
  const request = updateSkillContent.initiate({ ...place, action: 'remove', type, items: [{ id, isFromSkill }] })
  const { data } = await store.dispatch(request)
  return data?.success === true
}

type Skills = readonly { skillId: string; series?: readonly SkillSerie[] }[]

/**
 * Stops introducing the allergen that a food carries, and takes the food away. The service takes a series' own food along
 * with it; a food without a running series goes alone.
 */
export async function stopIntroducing(place: Place, food: SkillFood, skills: Skills): Promise<boolean> {
  const running = serieToStop({ title: food.title, attributes: { allergens: food.allergens } }, place.skillId, skills)
  if (!running) return removeItem(place, 'food', food)
  const { skillId, serie } = running
  if (!(await removeItem({ ...place, skillId }, 'serie', serie))) return false
  const isGone = skillId === place.skillId && serie.allergenFood?.id === food.id
  return isGone || removeItem(place, 'food', food)
}
