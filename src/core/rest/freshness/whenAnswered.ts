import { store } from '@/core/store/access'
import { whenIdle } from '@/platform'

/** What is asked for again because it is old shows meanwhile, and keeps nobody waiting. */
const isAnswerMissing = () =>
  Object.values(store.getState().api.queries).some((query) => query?.status === 'pending' && query.data === undefined)

/** For work that has to wait until the screen shows all that it has asked for. */
export function whenAnswered(work: () => void): void {
  whenIdle(() => {
    if (!isAnswerMissing()) return work()
    const stop = store.subscribe(() => {
      if (isAnswerMissing()) return
      stop()
      whenAnswered(work)
    })
  })
}
