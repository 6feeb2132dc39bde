import { babiesApi, forceRefetch, migrationApi, stagesApi } from '@/core/rest'
import type { AppDispatch } from '@/core/store'

/** After a move the tabs start anew with these. Fails when the service doesn't answer. */
export async function refreshExperience(dispatch: AppDispatch, babyId: string): Promise<void> {
  await Promise.all([
    dispatch(stagesApi.endpoints.getCurrentSkills.initiate({ babyId }, forceRefetch)).unwrap(),
    dispatch(migrationApi.endpoints.getMigrationEligibility.initiate(undefined, forceRefetch)).unwrap(),
    dispatch(stagesApi.endpoints.getFlags.initiate(babyId, forceRefetch)).unwrap(),
    dispatch(babiesApi.endpoints.getBabies.initiate(undefined, forceRefetch)).unwrap(),
  ])
}
