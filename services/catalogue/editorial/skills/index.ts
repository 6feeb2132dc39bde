/*
 * Joins the beginning, first-level and second-level skills into one list, in that order and
 * without filtering out duplicates.
 */
import type { PathSkill } from '../../types'
import { beginningSkills } from './beginning'
import { firstLevelSkills } from './first-level'
import { secondLevelSkills } from './second-level'

export const skills: PathSkill[] = [...beginningSkills, ...firstLevelSkills, ...secondLevelSkills]
