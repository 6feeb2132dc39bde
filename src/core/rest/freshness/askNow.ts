import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { forceRefetch } from './forceRefetch'

type Asking<Answer> = PromiseLike<{ requestId?: string; startedTimeStamp?: number }> & {
  requestId: string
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
    const ask = () => dispatch(endpoint.initiate(argument, forceRefetch))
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
