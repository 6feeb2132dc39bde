import type { BaseQueryFn, FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query'

type Send = BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError>

/** How to send each read once more that has no answer yet. */
const waiting = new Set<() => void>()

/** For a parent who asks again: what is on its way may have been lost with the connection, and would be waited for. */
export function sendReadsAgain(): void {
  for (const sendAgain of [...waiting]) sendAgain()
}

/** The first answer counts. A write is never sent twice. */
export const readingAgain =
  (send: Send): Send =>
  (request, api, options) => {
    if (api.type !== 'query') return send(request, api, options)
    return new Promise((resolve, reject) => {
      const sendNow = async (wanted = request) => {
        try {
          resolve(await send(wanted, api, options))
        } catch (error) {
          reject(error)
        }
        waiting.delete(sendAgain)
      }
      // Browsers hold back what their cache could learn from the first.
      const sendAgain = () =>
        void sendNow({ ...(typeof request === 'string' ? { url: request } : request), cache: 'reload' })
      waiting.add(sendAgain)
      void sendNow()
    })
  }
