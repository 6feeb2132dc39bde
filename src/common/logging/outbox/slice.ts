import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { reactionsSorted } from '@/common/reactions/open/slice'
import { resetUser } from '@/core/session'
import type { Write } from './writes'

/** What was typed and isn't known to be stored. */
export type OutboxLog = Write & {
  id: string
  /** The account that typed it; nobody else sees it. */
  owner: string | null
  /** What a parent calls it: the food, the meal or the first words of a note. */
  title: string
  /** What the form knew to be in it and can be reported, by id: the device may have no card of its foods. */
  allergens?: readonly string[]
  /** The form that still holds it, as `forms.ts` names it. */
  form?: string
  /** What the service was last seen to have of it. Gone: so is its food, log or baby, and it can't be saved any more. */
  found?: 'missing' | 'gone'
  /** As it was last sent without being stored or refused for sure: the service may have that. */
  unanswered?: Write
  /** The service has it since then at the latest. Its reactions count until newer logs tell of them. */
  storedAt?: number
}

export type Outbox = Record<string, OutboxLog>

const withoutForm = ({ form: _, ...kept }: OutboxLog) => kept as OutboxLog

const without = (logs: Outbox, isGone: (kept: OutboxLog) => boolean): Outbox =>
  Object.values(logs).some(isGone) ? Object.fromEntries(Object.entries(logs).filter(([, kept]) => !isGone(kept))) : logs

/** Each under its own id, so that the device stores each in a text of its own and no tab writes over another's. */
const keptLogs = createSlice({
  name: 'keptLogs',
  initialState: {} as Outbox,
  reducers: {
    logPut: (state, { payload }: PayloadAction<OutboxLog>) => ({ ...state, [payload.id]: payload }),
    logFound: (state, { payload: { id, found } }: PayloadAction<Pick<OutboxLog, 'id' | 'found'>>) =>
      state[id] ? { ...state, [id]: { ...state[id], found } } : state,
    logUnanswered(state, { payload: id }: PayloadAction<string>) {
      const kept = state[id]
      if (!kept) return state
      const { write, args } = kept
      return { ...state, [id]: { ...kept, unanswered: { write, args } as Write } }
    },
    logStored(state, { payload: { id, storedAt } }: PayloadAction<{ id: string; storedAt: number }>) {
      const kept = state[id]
      return kept ? { ...state, [id]: { ...withoutForm(kept), storedAt } } : state
    },
    /** They are stored, or the parent has given them up. */
    logsRemoved: (state, { payload: ids }: PayloadAction<readonly string[]>) =>
      without(state, ({ id }) => ids.includes(id)),
  },
  extraReducers: (builder) =>
    builder
      .addCase(reactionsSorted, (state, { payload: { babyId, open, asOf }, meta: { now } }) => {
        // None was stored in the future: the clock has been set back since.
        const isKnown = (storedAt: number) => storedAt <= asOf || storedAt > now
        return without(
          state,
          ({ args, storedAt }) =>
            open !== undefined && args.babyId === babyId && storedAt !== undefined && isKnown(storedAt),
        )
      })
      // The forms of a session end with it.
      .addCase(resetUser, (state) =>
        Object.fromEntries(
          Object.entries(state)
            .filter(([, { storedAt }]) => storedAt === undefined)
            .map(([id, kept]) => [id, kept.form ? withoutForm(kept) : kept]),
        ),
      ),
})

export const outboxReducer = keptLogs.reducer
export const { logPut, logFound, logUnanswered, logStored, logsRemoved } = keptLogs.actions
