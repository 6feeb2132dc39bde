/*
 * Sends user attributes to the reporting services from separate effects, so that a change in one
 * value doesn't send the others again. The values are taken out of the two answers first and serve
 * as the effects' dependencies.
 */
import { useEffect } from 'react'
import { mixpanelGetPeople, setCustomUserAttribute } from '@/core/reports'
import type { BabyProgress, CurrentSkills } from '@/core/rest'
import { getAllergenStatus, NO_REACTIONS } from '@/model/allergens'

/** Keeps the messaging service up to date on where the baby stands. */
export function useHomeAttributes(current: CurrentSkills | undefined, progress: BabyProgress | undefined): void {
  // Undefined means not loaded yet and sends nothing; an empty string means loaded without a next
  // skill and is sent.
  const nextPath = current && (current.nextSkill?.title ?? '')
  const allergens = current?.babyAllergens
  const foodsTried = progress?.foodsTried
  // Likewise a loaded progress without recipes counts as 0, which is sent.
  const mealsCompleted = progress && (progress.triedRecipeIds?.length ?? 0)

  useEffect(() => {
    setCustomUserAttribute('Tastara Participant', 'true')
    mixpanelGetPeople().setOnce('Tastara Participant', 'true')
  }, [])
  useEffect(() => {
    if (nextPath !== undefined) setCustomUserAttribute('Next_Path', nextPath)
  }, [nextPath])
  useEffect(() => {
    if (!allergens) return
    // Three statuses count as introduced, so an allergen still in progress is in the list and in
    // the count.
    const introduced = allergens
      .map(({ name }) => name)
      .filter((name) =>
        ['done', 'reported', 'in-progress'].includes(getAllergenStatus(name, allergens, NO_REACTIONS.suspected)),
      )
    setCustomUserAttribute('Allergens_Introduced', introduced)
    setCustomUserAttribute('Allergens_Introduced_Count', introduced.length)
  }, [allergens])
  useEffect(() => {
    if (mealsCompleted !== undefined) setCustomUserAttribute('Meals_Completed', mealsCompleted)
    if (foodsTried !== undefined) setCustomUserAttribute('Foods_Tried', foodsTried)
  }, [mealsCompleted, foodsTried])
}
