import {
  createNextState,
  isFulfilled,
  isRejected,
  type Middleware,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { captureException } from '@/core/reports'
import { apiSlice } from '../apiSlice'
import { babyOf } from '../freshness/forgetOtherBabies'
import { type Undo, type WrittenChange, writing } from './showAtOnce'

type State = { api: ReturnType<typeof apiSlice.reducer> }
type Request = { type: 'query' | 'mutation'; endpointName: string; originalArgs: unknown; queryCacheKey: string }
type Ended = UnknownAction & { payload?: unknown; meta: { requestId: string; arg: Request } }

type Kept = Omit<WrittenChange, 'change'> & {
  change: (data: unknown, written?: unknown) => Undo<unknown> | undefined
  /** For a refusal: how to take it out of each answer that shows it. */
  undos: Map<string, Undo<unknown>>
  /** Once the service has done it: the requests that were under way by then, whose answers may not know of it. */
  late?: Set<string>
}

const { reducerPath, util } = apiSlice

const isEnded = (action: unknown): action is Ended =>
  (isFulfilled(action) || isRejected(action)) && action.type.startsWith(`${reducerPath}/`)

/**
 * An answer speaks for the moment it was asked for. So what a write has changed is put on every answer that was asked for
 * before the write ended: a meal that was just cooked would be offered again until the next one comes.
 */
export const keepingChanges: Middleware<object, State, ThunkDispatch<State, unknown, UnknownAction>> = ({
  dispatch,
  getState,
}) => {
  let changes: Kept[] = []

  const answersFor = ({ endpointName, babyId }: Kept) =>
    Object.entries(getState().api.queries).flatMap(([key, query]) =>
      query?.endpointName === endpointName && babyOf(query.originalArgs) === babyId ? { ...query, key } : [],
    )

  /** Changes what the cache holds; `recipeOf` gives the change for each answer. */
  const patch = (kept: Kept, recipeOf: (key: string) => ((data: unknown) => void) | undefined) => {
    for (const { key, data, originalArgs } of answersFor(kept)) {
      const recipe = recipeOf(key)
      // The groups that know these endpoints are made after the cache itself.
      if (data && recipe) dispatch(util.updateQueryData(kept.endpointName as never, originalArgs as never, recipe))
    }
  }

  const show =
    ({ change, undos }: Kept) =>
    (key: string) =>
    (data: unknown) => {
      undos.delete(key)
      try {
        const undo = change(data)
        if (undo) undos.set(key, undo)
      } catch (error) {
        // An answer of another shape than expected is still the answer.
        captureException(error)
      }
    }

  const endWrite = (write: string, isSaved: boolean, written: unknown) => {
    for (const kept of changes.filter((one) => one.write === write)) {
      if (!isSaved) {
        patch(kept, (key) => kept.undos.get(key))
        continue
      }
      if (kept.waits) {
        const { change } = kept
        Object.assign(kept, { waits: false, change: (data: unknown) => change(data, written) })
        patch(kept, show(kept))
      }
      const pending = answersFor(kept).filter(({ status }) => status === 'pending')
      kept.late = new Set(pending.flatMap(({ requestId = [] }) => requestId))
    }
    changes = changes.filter((kept) => kept.write !== write || kept.late?.size)
  }

  const withChanges = (answer: unknown, { requestId, arg }: Ended['meta']) =>
    changes
      .filter(({ endpointName, babyId }) => endpointName === arg.endpointName && babyId === babyOf(arg.originalArgs))
      .filter(({ waits, late }) => !waits && (!late || late.has(requestId)))
      .reduce((data, kept) => data && createNextState(data, show(kept)(arg.queryCacheKey)), answer)

  return (next) => (action) => {
    if (writing.match(action)) {
      const kept = { ...action.payload, undos: new Map() } as Kept
      changes.push(kept)
      if (!kept.waits) patch(kept, show(kept))
      return action
    }
    if (util.resetApiState.match(action)) changes = []
    if (changes.length === 0 || !isEnded(action)) return next(action)
    const { requestId, arg } = action.meta
    if (arg.type === 'mutation') {
      const result = next(action)
      endWrite(requestId, isFulfilled(action), action.payload)
      return result
    }
    const changed = isFulfilled(action) ? { ...action, payload: withChanges(action.payload, action.meta) } : action
    for (const { late } of changes) late?.delete(requestId)
    changes = changes.filter(({ late }) => late?.size !== 0)
    return next(changed)
  }
}
