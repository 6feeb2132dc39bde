import { weakMapMemoize } from '@reduxjs/toolkit'
import { type Known, known, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { allergiesOfStatuses, type BabyAllergies } from '@/model/allergens'

/** Every tile that bears a mark reads them: they are worked out once for each answer. */
const allergiesIn = weakMapMemoize(allergiesOfStatuses)

/** Everything that the active baby reacts to: reported after a reaction, or declared in the profile. */
export function useBabyAllergies(): Known<BabyAllergies> {
  const { allergies, isSilent, error, refetch } = useGetCurrentSkillsQuery(
    { babyId: useAppSelector(selectActiveBabyId) },
    {
      selectFromResult: ({ currentData, error }) => ({
        allergies: currentData?.babyAllergens && allergiesIn(currentData.babyAllergens),
        isSilent: currentData !== undefined && !currentData.babyAllergens,
        error,
      }),
    },
  )
  // Answers are taken as they come: one that says nothing of allergies doesn't say that there are none.
  if (isSilent) return { state: 'failed', retry: refetch }
  return known({ currentData: allergies, error, refetch })
}
