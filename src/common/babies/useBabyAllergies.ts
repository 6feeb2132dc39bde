import { weakMapMemoize } from '@reduxjs/toolkit'
import { type Known, known, useGetBabyQuery, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { allergiesOfBaby, type BabyAllergies } from '@/model/allergens'

/** Every tile that bears a mark reads them: they are worked out once for each answer. */
const allergiesIn = weakMapMemoize(allergiesOfBaby)

/** Everything that a baby reacts to, the active one unless another is named: reported after a reaction, or declared in the profile. */
export function useBabyAllergies(ofBaby?: string): Known<BabyAllergies> {
  const active = useAppSelector(selectActiveBabyId)
  const babyId = ofBaby ?? active
  const skills = useGetCurrentSkillsQuery(
    { babyId },
    {
      selectFromResult: ({ currentData, error }) => ({
        statuses: currentData?.babyAllergens,
        isSilent: currentData !== undefined && !currentData.babyAllergens,
        error,
      }),
    },
  )
  const baby = useGetBabyQuery(babyId, {
    selectFromResult: ({ currentData, error }) => ({
      isKnown: currentData !== undefined,
      declared: currentData?.allergens,
      error,
    }),
  })
  // Answers are taken as they come: one that says nothing of allergies doesn't say that there are none.
  if (skills.isSilent) return { state: 'failed', retry: skills.refetch }
  const { statuses } = skills
  return known({
    currentData: statuses && baby.isKnown ? allergiesIn(statuses, baby.declared) : undefined,
    error: (statuses ? undefined : skills.error) ?? (baby.isKnown ? undefined : baby.error),
    refetch: () => Promise.all([statuses ? undefined : skills.refetch(), baby.isKnown ? undefined : baby.refetch()]),
  })
}
