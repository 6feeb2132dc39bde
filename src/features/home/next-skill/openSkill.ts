import { openAddFoods, resetFoodsSelection } from '@/common/skill-choice'
import { navigate, Routes } from '@/core/navigation'
import type { SkillSummary } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { ALLERGEN_SKILL } from '@/model/path'

type Skill = Pick<SkillSummary, 'skillId' | 'isOnlyAllergen'>

/** Either says it, the id or the mark. */
export const isAllergenSkill = ({ skillId, isOnlyAllergen }: Skill): boolean =>
  skillId === ALLERGEN_SKILL || isOnlyAllergen === true

/** A skill begins with its foods, that of the allergens with what the baby has reacted to. */
export function openSkill(skill: Skill): void {
  const { skillId } = skill
  if (skillId && isAllergenSkill(skill)) {
    store.dispatch(resetFoodsSelection())
    navigate(Routes.skillAllergens, { id: selectActiveBabyId(store.getState()), mode: 'update' })
  } else if (skillId) {
    openAddFoods(skillId)
  }
}
