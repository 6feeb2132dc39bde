import type { BaseQueryFn, FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query'

type Send = BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError>

/** How to send each read once more that has no answer yet, and its key in the cache. */
const waiting = new Map<() => void, string | undefined>()

/** For whoever asks again, perhaps for one answer alone: what is on its way may have been lost with the connection. */
export function sendReadsAgain(key?: string): void {
  for (const [sendAgain, itsKey] of [...waiting]) if (!key || key === itsKey) sendAgain()
}

/** The first answer counts, and a failure only when no other copy is on its way. A write is never sent twice. */
export const readingAgain =
  (send: Send): Send =>
  (request, api, options) => {
    if (api.type !== 'query') return send(request, api, options)
    return new Promise((resolve, reject) => {
      let onTheirWay = 0
      const sendNow = async (wanted = request) => {
        onTheirWay += 1
        const answer = await send(wanted, api, options)
        onTheirWay -= 1
        if (answer.error && onTheirWay > 0) return
        waiting.delete(sendAgain)
        resolve(answer)
      }
      // Browsers hold back what their cache could learn from the first.
      const sendAgain = () =>
        void sendNow({ ...(typeof request === 'string' ? { url: request } : request), cache: 'reload' }).catch(reject)
      waiting.set(sendAgain, api.queryCacheKey)
      sendNow().catch(reject)
    })
  }
