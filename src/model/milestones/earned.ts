import { isOfNamedType, type NamedFoodType } from './table'

/** Whether a record's list earns a badge: by its length, or by a food type that it holds. */
export const hasReached = (value: number | NamedFoodType, entries: readonly string[]): boolean =>
  typeof value === 'number' ? entries.length >= value : entries.some((type) => isOfNamedType(type, value))

type Stage = { id: string; progress: number }
type Skill = { skillId: string; status: string }
type Skills = { activeSkills: readonly Skill[]; completeSkills?: readonly string[]; previousSkill?: Skill | null }

/** Whether the guided path counts a stage as finished, whatever share of it shows. */
export const isStageCompleted = ({ id }: Stage, { activeSkills, completeSkills, previousSkill }: Skills): boolean =>
  Boolean(completeSkills?.includes(id)) ||
  [...activeSkills, ...(previousSkill ? [previousSkill] : [])].some(
    ({ skillId, status }) => skillId === id && status === 'completed',
  )
