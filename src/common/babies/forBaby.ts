import { setActiveBabyId } from '@/core/session'
import { store } from '@/core/store'

/** For what a message offers: by the time a parent takes it, another baby may be the active one. */
export const forBaby = (babyId: string, open: () => void) => () => {
  store.dispatch(setActiveBabyId(babyId))
  open()
}
