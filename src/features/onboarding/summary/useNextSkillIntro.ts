import { useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, setPendingShowIntroSkill, useAppDispatch, useAppSelector } from '@/core/store'

/** Lets the home introduce the skill that comes next, once it shows. Without one it opens as it is. */
export function useNextSkillIntro(): () => void {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: skills } = useGetCurrentSkillsQuery({ babyId })
  return () => {
    const skillId = skills?.nextSkill?.skillId
    if (skillId) dispatch(setPendingShowIntroSkill({ skillId, timestamp: Date.now(), babyId }))
  }
}
