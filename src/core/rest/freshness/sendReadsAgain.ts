import type { BaseQueryFn, FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query'

type Send = BaseQueryFn<string | FetchArgs, unknown, FetchBaseQueryError>

/** How to send each read once more that has no answer yet, and its key in the cache. */
const waiting = new Map<() => void, string | undefined>()

/** For whoever asks again, perhaps for one answer alone: what is on its way may have been lost with the connection. */
export function sendReadsAgain(key?: string): void {
  for (const [sendAgain, itsKey] of [...waiting]) if (!key || key === itsKey) sendAgain()
}

/** Of all copies of a read the first answer counts, and a failure only when no other copy is on its way. */
export const readOnceOrMore = <Answer>(
  send: (isCopy: boolean) => PromiseLike<Answer>,
  hasFailed: (answer: Answer) => boolean,
  key?: string,
): Promise<Answer> =>
  new Promise((resolve, reject) => {
    let onTheirWay = 0
    const sendNow = async (isCopy: boolean) => {
      onTheirWay += 1
      const [isAnswer, tell] = await send(isCopy).then(
        (answer) => [!hasFailed(answer), () => resolve(answer)] as const,
        (error) => [false, () => reject(error)] as const,
      )
      onTheirWay -= 1
      if (!isAnswer && onTheirWay > 0) return
      waiting.delete(sendAgain)
      tell()
    }
    const sendAgain = () => void sendNow(true)
    waiting.set(sendAgain, key)
    void sendNow(false)
  })

/** A write is never sent twice. */
export const readingAgain =
  (send: Send): Send =>
  (request, api, options) => {
    if (api.type !== 'query') return send(request, api, options)
    // Browsers hold back what their cache could learn from the first.
    const copy = { ...(typeof request === 'string' ? { url: request } : request), cache: 'reload' } as const
    return readOnceOrMore(
      async (isCopy) => send(isCopy ? copy : request, api, options),
      ({ error }) => error !== undefined,
      api.queryCacheKey,
    )
  }
