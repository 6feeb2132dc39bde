import type { CurrentSkills } from '@/core/rest'
import type { OpenReaction } from '@/model/allergens'

type Skill = CurrentSkills['activeSkills'][number]
type Meal = Skill['series'][number]['recipes'][number]

/** What needs the parent's attention while an allergen is introduced or a skill is nearly complete. */
export type HomeBannerCase =
  | { name: 'reaction'; reactions: readonly OpenReaction[] }
  | { name: 'select_new_allergen'; skillId: string }
  | { name: 'introducing_allergens' }
  | { name: 'first_step_done' | 'one_more_to_go'; nextMeal: Meal }
  | { name: 'almost_there'; skillId: string; title: string; remaining: number }

/** All foods of the skill are done, and they are too few to finish it. */
function almostThere({ skillId, title, foods, completionQuantity }: Skill): HomeBannerCase | undefined {
  const own = foods.filter(({ isFromSkill }) => isFromSkill)
  const remaining = completionQuantity - own.length
  const isOpen = own.some(({ status }) => status !== 'completed')
  return isOpen || remaining <= 0 ? undefined : { name: 'almost_there', skillId, title, remaining }
}

function ofSerie({ recipes }: Skill['series'][number]): HomeBannerCase | undefined {
  const done = recipes.filter((recipe) => recipe.status === 'completed').length
  const nextMeal = recipes.find((recipe) => recipe.status !== 'completed')
  if (!nextMeal || done > 2) return undefined
  return done === 0
    ? { name: 'introducing_allergens' }
    : { name: done === 1 ? 'first_step_done' : 'one_more_to_go', nextMeal }
}

/** Cases that invite to an allergen: only when it is certain that the baby hasn't reacted to it. */
export const INVITATIONS: readonly HomeBannerCase['name'][] = [
  'select_new_allergen',
  'introducing_allergens',
  'first_step_done',
  'one_more_to_go',
]

/** A reaction of which the parent hasn't said yet whether it may be an allergy comes before all else. */
export function alertBanner(
  skills: readonly Skill[],
  reactions: readonly OpenReaction[] = [],
): HomeBannerCase | undefined {
  if (reactions.length > 0) return { name: 'reaction', reactions }
  const ofAllergen = skills.find(({ isOnlyAllergen }) => isOnlyAllergen)
  const serie = ofAllergen?.series[0]
  if (ofAllergen && !serie) return { name: 'select_new_allergen', skillId: ofAllergen.skillId }
  if (ofAllergen && serie) return serie.status === 'completed' ? almostThere(ofAllergen) : ofSerie(serie)
  return skills[0] && almostThere(skills[0])
}
