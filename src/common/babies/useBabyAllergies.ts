import { useMemo } from 'react'
import { type Known, known, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { allergiesOfStatuses, type BabyAllergies } from '@/model/allergens'

/** Everything that the active baby reacts to: reported after a reaction, or declared in the profile. */
export function useBabyAllergies(): Known<BabyAllergies> {
  const skills = useGetCurrentSkillsQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const statuses = skills.currentData?.babyAllergens
  const allergies = useMemo(() => statuses && allergiesOfStatuses(statuses), [statuses])
  // Answers are taken as they come: one that says nothing of allergies doesn't say that there are none.
  if (skills.currentData && !statuses) return { state: 'failed', retry: skills.refetch }
  return known({ ...skills, currentData: allergies })
}
