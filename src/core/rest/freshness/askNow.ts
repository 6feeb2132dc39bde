import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { forceRefetch } from './forceRefetch'
import { sendReadsAgain } from './sendReadsAgain'

/** A request that takes longer may hang, and be waited for a minute: it is sent once more. */
const PATIENCE = 4000

type Asking<Answer> = PromiseLike<{ requestId?: string; startedTimeStamp?: number }> & {
  requestId: string
  queryCacheKey: string
  unwrap: () => Promise<Answer>
}

interface Endpoint<Argument, Answer> {
  initiate: (
    argument: Argument,
    options: typeof forceRefetch,
  ) => ThunkAction<Asking<Answer>, unknown, unknown, UnknownAction>
}

type Answered<Answer> = { data: Answer; error?: undefined } | { data?: undefined; error: object }

/**
 * What the service has at this moment, for a decision or a write: the answer of a request that was started after this
 * call, or its error, which `unwrap()` throws. One that was started `since` an earlier moment will do where that is named.
 */
export const askNow =
  <Argument, Answer>(endpoint: Endpoint<Argument, Answer>, argument: Argument, since = Number.POSITIVE_INFINITY) =>
  (
    dispatch: ThunkDispatch<unknown, unknown, UnknownAction>,
  ): Promise<Answered<Answer>> & { unwrap: () => Promise<Answer> } => {
    const ask = () => {
      const asked = dispatch(endpoint.initiate(argument, forceRefetch))
      const late = setTimeout(() => sendReadsAgain(asked.queryCacheKey), PATIENCE)
      void asked.then(() => clearTimeout(late))
      return asked
    }
    const answer = async () => {
      const asked = ask()
      const { requestId, startedTimeStamp = 0 } = await asked
      // The cache joins a request that is under way already, perhaps for long.
      const isNew = requestId === asked.requestId || startedTimeStamp >= since
      return (isNew ? asked : ask()).unwrap()
    }
    const answered = answer()
    const result = answered.then(
      (data) => ({ data }),
      (error: object) => ({ error }),
    )
    return Object.assign(result, { unwrap: () => answered })
  }
