import { useMemo } from 'react'
import { type Known, known, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { allergiesOfStatuses, type BabyAllergies } from '@/model/allergens'

/** Everything that the active baby reacts to: reported after a reaction, or declared in the profile. */
export function useBabyAllergies(): Known<BabyAllergies> {
  const skills = useGetCurrentSkillsQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const statuses = skills.currentData?.babyAllergens
  const allergies = useMemo(() => statuses && allergiesOfStatuses(statuses), [statuses])
  return known({ ...skills, currentData: allergies })
}
