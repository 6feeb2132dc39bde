import { catalogue } from '../catalogue'
import type { Baby } from '../state/types'
import { mayPropose } from './allergens'
import { activeSkills, isDone, type SkillState, skillStates } from './skills'

const finishedInOrder = (baby: Baby) =>
  baby.skills
    .flatMap(({ skillId, completedAt }) => (completedAt === null ? [] : [{ skillId, completedAt }]))
    .sort((a, b) => a.completedAt.localeCompare(b.completedAt))
    .map(({ skillId }) => skillId)

/** Open meals of finished skills, each once, unless an active skill holds them or they are nothing for the baby. */
const leftoverMeals = (baby: Baby, states: SkillState[], active: SkillState[]) => {
  const taken = new Set(active.flatMap(({ recipes }) => recipes.map(({ id }) => id)))
  const isProposed = mayPropose(baby)
  return states
    .filter(({ isFinished }) => isFinished)
    .flatMap(({ skill, recipes }) => recipes.filter((meal) => !isDone(meal)).map((meal) => ({ skill, meal })))
    .filter(({ meal: { id } }) => {
      if (taken.has(id) || !isProposed(id)) return false
      taken.add(id)
      return true
    })
}

/** Where the baby stands on the path as a whole. */
export const pathState = (baby: Baby) => {
  const states = skillStates(baby)
  const active = activeSkills(states)
  const completeSkills = finishedInOrder(baby)
  const taken = new Set([...completeSkills, ...active.map(({ skill }) => skill.id)])
  const next = catalogue.skills.find(({ id }) => !taken.has(id))
  const previousId = completeSkills.at(-1)
  return {
    active,
    completeSkills,
    previousSkill: states.find(({ skill }) => skill.id === previousId) ?? null,
    // The app needs a next skill at the end of the path too.
    nextSkill: next ?? catalogue.skills.at(-1),
    hasMoreSkills: next !== undefined,
    leftovers: leftoverMeals(baby, states, active),
  }
}

/** The stages that the progress screens show: every skill of the path, built or not. */
export const pathStages = (baby: Baby) => {
  const states = new Map(skillStates(baby).map((state) => [state.skill.id, state]))
  return catalogue.skills.map((skill) => {
    const state = states.get(skill.id)
    const total = skill.completionQuantity
    const isFinished = Boolean(state?.stored.completedAt)
    return {
      skill,
      totalFoods: total,
      foodsTried: isFinished ? total : (state?.completedCount ?? 0),
      progress: isFinished ? 100 : (state?.progress ?? 0),
    }
  })
}
