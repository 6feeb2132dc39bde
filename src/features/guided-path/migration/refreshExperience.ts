import { babiesApi, migrationApi, stagesApi } from '@/core/rest'
import type { AppDispatch } from '@/core/store'

const fresh = { subscribe: false, forceRefetch: true } as const

/** After a move the tabs start anew with these. Fails when the service doesn't answer. */
export async function refreshExperience(dispatch: AppDispatch, babyId: string): Promise<void> {
  await Promise.all([
    dispatch(stagesApi.endpoints.getCurrentSkills.initiate({ babyId }, fresh)).unwrap(),
    dispatch(migrationApi.endpoints.getMigrationEligibility.initiate(undefined, fresh)).unwrap(),
    dispatch(stagesApi.endpoints.getFlags.initiate(babyId, fresh)).unwrap(),
    dispatch(babiesApi.endpoints.getBabies.initiate(undefined, fresh)).unwrap(),
  ])
}
