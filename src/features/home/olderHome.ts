import { lazyScreen } from '@/core/navigation'
import { stagesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'

/** Of babies on the older experience. Nobody else loads it. */
export const OlderHome = lazyScreen(() =>
  import('./older/HomeLegacyContent').then((module) => module.HomeLegacyContent),
)

/** At a start the home of such a baby comes whole, as that of any other. */
export async function loadOlderHome(): Promise<void> {
  const state = store.getState()
  const flags = stagesApi.endpoints.getFlags.select(selectActiveBabyId(state))(state).data
  if (flags?.orvantaVersion === 'v2') await OlderHome.load()
}
