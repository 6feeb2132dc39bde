import { store } from './access'
import { setIsBusy } from './uiSlice'

/** Covers the screen while something runs that must not be started twice. */
export async function whileBusy<Result>(work: () => Promise<Result>): Promise<Result> {
  store.dispatch(setIsBusy(true))
  try {
    return await work()
  } finally {
    store.dispatch(setIsBusy(false))
  }
}
