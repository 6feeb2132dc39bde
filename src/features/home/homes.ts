import { lazyScreen } from '@/core/navigation'
import { type OrvantaVersion, stagesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'

/** Each experience has a home of its own. Nobody loads the other one. */
export const homes = {
  v3: lazyScreen(() => import('./HomeV3Content').then((module) => module.HomeV3Content)),
  v2: lazyScreen(() => import('./older/HomeLegacyContent').then((module) => module.HomeLegacyContent)),
} satisfies Record<OrvantaVersion, unknown>

/** Fetches the active baby's home before it is opened: that of the current experience as long as none is known. */
export function loadHome(): Promise<void> {
  const state = store.getState()
  const flags = stagesApi.endpoints.getFlags.select(selectActiveBabyId(state))(state).data
  return homes[flags?.orvantaVersion ?? 'v3'].load()
}
