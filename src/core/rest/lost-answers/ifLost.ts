import type { BaseQueryFn, FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query'
import { LATE_PATIENCE_MS } from '@/platform'
import { isGone } from './gone'
import { isLost, sendOnce } from './sendOnce'
import { settled } from './settled'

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

type Trace = { url: string; find: (shown: unknown) => unknown; isWhole: (answer: unknown) => boolean }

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
 * `isWhole` is for a write whose answer tells what the app goes on with, such as a new id: without it, that is looked up too.
 */
export const foundIn = <Shown, Answer = unknown>(
  url: string,
  find: (shown: Shown) => unknown,
  isWhole: (answer: Answer) => boolean = () => true,
): Trace => ({
  url,
  find: (shown) => find(shown as Shown),
  isWhole: (answer) => isWhole(answer as Answer),
})

type Ask<Request> = BaseQueryFn<string | Request, unknown, FetchBaseQueryError>

const byMethod: Partial<Record<string, IfLost>> = { PUT: 'repeat', DELETE: 'remove' }

/** As the service answers a removal. */
const TAKEN = { success: true, message: '' }

/** Reads what every write is answered, and lets it meet a lost answer as its `ifLost` says. */
export const settlingWrites =
  (ask: Ask<FetchArgs>): Ask<RestRequest> =>
  async (call, api, options) => {
    if (typeof call === 'string' || !call.method || call.method === 'GET') return ask(call, api, options)
    const { ifLost = byMethod[call.method], ...request } = call
    if (!ifLost) return settled(await ask(request, api, options))

    const send = async (wanted: FetchArgs = request) => {
      const answer = settled(await ask(wanted, api, options))
      if (ifLost === 'remove' && isGone(answer.error)) return { data: TAKEN }
      if (answer.error) throw answer.error
      return answer
    }
    const repeat = () =>
      send().catch((error: unknown) => {
        if (!isLost(error)) throw error
        return send({ ...request, timeout: LATE_PATIENCE_MS }).catch(() => Promise.reject(error))
      })
    const sendUnlessThere = (trace: Trace) => {
      const find = async () => {
        const shown = await ask({ url: trace.url, timeout: LATE_PATIENCE_MS }, api, options)
        if (shown.error) throw shown.error
        const data = trace.find(shown.data)
        return data === undefined ? undefined : { ...shown, data }
      }
      const { method, url, body } = request
      return sendOnce({
        name: JSON.stringify([method, url, body]),
        async send() {
          const answer = await send()
          const found = trace.isWhole(answer.data) ? undefined : await find().catch(() => undefined)
          return found ?? answer
        },
        find,
      })
    }
    try {
      return await (typeof ifLost === 'string' ? repeat() : sendUnlessThere(ifLost))
    } catch (error) {
      return { error: error as FetchBaseQueryError }
    }
  }
