import { weakMapMemoize } from '@reduxjs/toolkit'
import { answerOnly, type Known, known, useGetBabyQuery, useGetCurrentSkillsQuery } from '@/core/rest'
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
        isAnswered: currentData !== undefined,
        statuses: currentData?.babyAllergens,
        error,
      }),
    },
  )
  const baby = useGetBabyQuery(babyId, answerOnly())
  const { isAnswered, statuses } = skills
  const record = baby.currentData
  // Answers are taken as they come: those that say nothing of allergies don't say that there are none.
  if (isAnswered && !statuses && record && !record.allergensProgress) return { state: 'failed', retry: skills.refetch }
  return known({
    currentData: isAnswered && record ? allergiesIn(record, statuses) : undefined,
    error: (isAnswered ? undefined : skills.error) ?? (record ? undefined : baby.error),
    refetch: () => Promise.all([isAnswered ? undefined : skills.refetch(), record ? undefined : baby.refetch()]),
  })
}
