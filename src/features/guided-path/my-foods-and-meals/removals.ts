import { removeItem, stopSerie } from '@/common/path'
import type { SkillFood, SkillSerie } from '@/core/rest'
import { serieToStop } from '@/model/path'

type Place = { babyId: string; skillId: string }

type Skills = readonly { skillId: string; series?: readonly SkillSerie[] }[]

/**
 * Stops introducing the allergen that a food carries, and takes the food away. The service takes a series' own food along
 * with it; a food without a running series goes alone.
 */
export async function stopIntroducing(place: Place, food: SkillFood, skills: Skills): Promise<boolean> {
  const running = serieToStop(food, place.skillId, skills)
  if (!running) return removeItem(place, 'food', food)
  const { skillId, serie } = running
  if (!(await stopSerie(place.babyId, { ...serie, skillId }))) return false
  const isGone = skillId === place.skillId && serie.allergenFood?.id === food.id
  return isGone || removeItem(place, 'food', food)
}
