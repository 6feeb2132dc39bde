import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit'
import { recipesApi, trackerApi } from '@/core/rest'
import { resetUser } from '@/core/session'
import type { OpenReaction } from '@/model/allergens'

type OfBaby = {
  /** What the parent has still to say something about; undefined until the logs have been looked at. */
  open?: OpenReaction[]
  /** The allergens behind reactions in logs that aren't stored yet. Nobody is asked about them before they are. */
  unsaved?: string[]
  /** The reactions about which they have, by name. */
  answers: string[]
  /** The moment that the logs speak for from which this is. */
  asOf: number
}

interface State {
  byBaby: Record<string, OfBaby | undefined>
  /** A reaction has just been stored: the parent is asked about it as soon as the logs hold it. */
  saved: { babyId: string; at: number; openBefore: string[] } | null
}

const HOUR = 60 * 60 * 1000

const initialState: State = { byBaby: {}, saved: null }

const { createLog, createLogs, editLog } = trackerApi.endpoints
const { logCustomizedRecipe, updateRecipeLog } = recipesApi.endpoints

const isSaved = isAnyOf(createLog.matchFulfilled, logCustomizedRecipe.matchFulfilled)
const isCorrected = isAnyOf(editLog.matchFulfilled, updateRecipeLog.matchFulfilled)

type Reacted = { reactions?: readonly string[] }

/** Follows what is stored, whichever page or sheet has sent it. */
const openReactions = createSlice({
  name: 'openReactions',
  initialState,
  reducers: {
    reactionsSorted({ byBaby }, { payload: { babyId, ...next } }: PayloadAction<OfBaby & { babyId: string }>) {
      const before = byBaby[babyId]
      // After a restart older logs come back first, until they have been asked for again. Much older ones mean that the
      // clock was set back.
      const age = (before?.asOf ?? 0) - next.asOf
      if (before?.open && age > 0 && age < HOUR) return
      if (JSON.stringify(before) !== JSON.stringify(next)) byBaby[babyId] = next
    },
    reactionsAnswered({ byBaby }, { payload: { babyId, names } }: PayloadAction<{ babyId: string; names: string[] }>) {
      const ofBaby = byBaby[babyId]
      if (!ofBaby) return
      ofBaby.open = ofBaby.open?.filter(({ name }) => !names.includes(name))
      ofBaby.answers.push(...names)
    },
    askedAboutSaved(state) {
      state.saved = null
    },
  },
  extraReducers: (builder) => {
    const expect = (state: State, babyId: string, at: number, logs: readonly Reacted[], corrected?: string) => {
      if (!logs.some(({ reactions }) => reactions?.length)) return
      const names = state.byBaby[babyId]?.open?.map(({ name }) => name) ?? []
      // A corrected log shows its new reactions before they are stored.
      const openBefore = corrected ? names.filter((name) => !name.startsWith(`${corrected} `)) : names
      const { saved } = state
      // The parent hasn't been asked yet about the one before.
      state.saved = { babyId, at, openBefore: saved?.babyId === babyId ? saved.openBefore : openBefore }
    }
    builder
      .addCase(resetUser, (state) => {
        state.saved = null
        for (const ofBaby of Object.values(state.byBaby)) {
          delete ofBaby?.open
          delete ofBaby?.unsaved
        }
      })
      .addMatcher(isSaved, (state, { meta: { arg, fulfilledTimeStamp } }) =>
        expect(state, arg.originalArgs.babyId, fulfilledTimeStamp, [arg.originalArgs]),
      )
      .addMatcher(createLogs.matchFulfilled, (state, { meta: { arg, fulfilledTimeStamp } }) =>
        expect(state, arg.originalArgs.babyId, fulfilledTimeStamp, arg.originalArgs.logs),
      )
      // The other reactions of the log are sent along: whoever has logged them was asked.
      .addMatcher(isCorrected, (state, { meta: { arg, fulfilledTimeStamp } }) => {
        const { babyId, added, ...log } = arg.originalArgs
        const corrected = 'trackerId' in log ? log.trackerId : undefined
        expect(state, babyId, fulfilledTimeStamp, [{ reactions: added }], corrected)
      })
  },
})

export const openReactionsReducer = openReactions.reducer
export const { reactionsSorted, reactionsAnswered, askedAboutSaved } = openReactions.actions
