import type { BaseQueryFn, FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query'
import { LATE_PATIENCE_MS } from '@/platform'
import { isGone } from './gone'
import { isLost, sendOnce } from './sendOnce'

/**
 * What a write does when its answer gets lost on the way back:
 * - "repeat": it is sent again, since a second time changes nothing. So does every PUT.
 * - "remove": the same for what takes something away. So does every DELETE. What is gone already was taken, be it by
 *   the other parent or by a try whose answer got lost.
 * - `foundIn(…)`: it would do its work twice, such as a new log, so the service is asked for what it has.
 *
 * A write that succeeds was done once, and one that failed can be started again with the same argument: what has been
 * saved after all is found. That is why a second try keeps the `ts` of the first.
 */
type IfLost = 'repeat' | 'remove' | Trace

type Trace = { url: string; find: (shown: unknown) => unknown }

export type RestRequest = FetchArgs & { ifLost?: IfLost }

/**
 * Where the service shows what a write has left there, and how to tell it from all else. `find` gives what the write
 * would have been answered:
 *
 *     ifLost: foundIn(path`/v2/babies/${babyId}/log-note/${calendarKey}`, ({ notes }: DayNotes) =>
 *       notes.find((note) => note.ts === ts && note.notes === text),
 *     ),
 *
 * Where equal entries are usual, as on a shopping list, the argument brings the ids that were there before the first try.
 */
export const foundIn = <Shown>(url: string, find: (shown: Shown) => unknown): Trace => ({
  url,
  find: (shown) => find(shown as Shown),
})

type Ask<Request> = BaseQueryFn<string | Request, unknown, FetchBaseQueryError>

const byMethod: Partial<Record<string, IfLost>> = { PUT: 'repeat', DELETE: 'remove' }

/** As the service answers a removal. */
const TAKEN = { success: true, message: '' }

/** Lets every write meet a lost answer as its `ifLost` says. */
export const settlingWrites =
  (ask: Ask<FetchArgs>): Ask<RestRequest> =>
  async (call, api, options) => {
    if (typeof call === 'string') return ask(call, api, options)
    const { ifLost = byMethod[call.method ?? 'GET'], ...request } = call
    if (!ifLost) return ask(request, api, options)

    const answerTo = async (wanted: FetchArgs) => {
      const answer = await ask(wanted, api, options)
      if (ifLost === 'remove' && isGone(answer.error)) return { data: TAKEN }
      if (answer.error) throw answer.error
      return answer
    }
    const repeat = () =>
      answerTo(request).catch((error: unknown) => {
        if (!isLost(error)) throw error
        return answerTo({ ...request, timeout: LATE_PATIENCE_MS }).catch(() => Promise.reject(error))
      })
    const sendUnlessThere = ({ url: place, find }: Trace) => {
      const { method, url, body } = request
      return sendOnce({
        name: JSON.stringify([method, url, body]),
        send: () => answerTo(request),
        async find() {
          const answer = await answerTo({ url: place, timeout: LATE_PATIENCE_MS })
          const data = find(answer.data)
          return data === undefined ? undefined : { ...answer, data }
        },
      })
    }
    try {
      return await (typeof ifLost === 'string' ? repeat() : sendUnlessThere(ifLost))
    } catch (error) {
      return { error: error as FetchBaseQueryError }
    }
  }
