import { askNow, babiesApi, migrationApi, stagesApi } from '@/core/rest'
import type { AppDispatch } from '@/core/store'

/** After a move the tabs start anew with these. Fails when the service doesn't answer. */
export async function refreshExperience(dispatch: AppDispatch, babyId: string): Promise<void> {
  await Promise.all([
    dispatch(askNow(stagesApi.endpoints.getCurrentSkills, { babyId })).unwrap(),
    dispatch(askNow(migrationApi.endpoints.getMigrationEligibility, undefined)).unwrap(),
    dispatch(askNow(stagesApi.endpoints.getFlags, babyId)).unwrap(),
    dispatch(askNow(babiesApi.endpoints.getBabies, undefined)).unwrap(),
  ])
}
