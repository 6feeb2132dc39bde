import { createSlice, isAnyOf, original, type PayloadAction } from '@reduxjs/toolkit'
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'
import { recipesApi, trackerApi } from '@/core/rest'
import { resetUser } from '@/core/session'
import { answersTo, type NamedReaction, type OpenReaction } from '@/model/allergens'

type SeenReaction = NamedReaction & { since: number }

type OfBaby = {
  /** Every reaction that the logs tell of, and since when this device knows it. */
  seen?: SeenReaction[]
  /** What the parent has still to say something about; undefined until the logs have been looked at. */
  open?: OpenReaction[]
  /** The allergens behind reactions that no list of logs tells of yet. Nobody is asked about them before it does. */
  unsaved?: string[]
  /** The baby has reacted to something of which nobody knows yet what is in it: that may be anything. */
  isPartial?: boolean
  /** What they have, or a known allergy has in their place. */
  answers: string[]
  /** When the logs were asked for that this was worked out from. */
  asOf: number
  /** The same of the allergies; earlier versions didn't note it. */
  allergiesAsOf?: number
}

interface State {
  byBaby: Record<string, OfBaby | undefined>
  /** By baby: a reaction has just been stored, and the parent is asked about it as soon as the logs hold it. */
  saved: Record<string, { at: number; openBefore: string[] } | undefined>
}

const initialState: State = { byBaby: {}, saved: {} }

const { createLog, createLogs, editLog } = trackerApi.endpoints
const { logCustomizedRecipe, updateRecipeLog } = recipesApi.endpoints

const isSaved = isAnyOf(createLog.matchFulfilled, logCustomizedRecipe.matchFulfilled)
const isCorrected = isAnyOf(editLog.matchFulfilled, updateRecipeLog.matchFulfilled)

interface Sorted extends Omit<OfBaby, 'isPartial' | 'seen' | 'answers'> {
  babyId: string
  allergiesAsOf: number
  /** Every reaction in the logs. */
  all?: NamedReaction[]
  /** What of them known allergies explain. */
  explained?: readonly NamedReaction[]
  /** Missing as long as the logs or the allergies aren't known. */
  open?: OpenReaction[]
  /** Logged reactions to what nobody knows the allergens of, by name. */
  unknown?: readonly string[]
  /** The same is true of one that isn't stored yet. */
  isUnsavedUnknown?: boolean
}

type Reacted = { reactions?: readonly string[] }

/** Follows what is stored, whichever page or sheet has sent it. */
const openReactions = createSlice({
  name: 'openReactions',
  initialState,
  reducers: {
    reactionsSorted: {
      prepare: (payload: Sorted) => ({ payload, meta: { now: Date.now() } }),
      reducer({ byBaby }, { payload, meta }: PayloadAction<Sorted, string, { now: number }>) {
        const { babyId, all, explained = [], unknown = [], isUnsavedUnknown = false, unsaved = [], ...next } = payload
        const before = byBaby[babyId] && original(byBaby[babyId])
        // After a restart older logs come back first, until they have been asked for again. What was looked through in the
        // future is older still: the clock was set back.
        const isOlder = before !== undefined && next.asOf < before.asOf && before.asOf <= meta.now
        const isLess = before?.open && (!next.open || isOlder)
        // The same logs were looked through before, when the foods were at hand.
        const isSeen = isLess || (before?.open && !before.isPartial && before.asOf === next.asOf)
        const isPartial = isUnsavedUnknown || (isSeen ? before?.isPartial : unknown.length > 0)
        const since = new Map(before?.seen?.map((reaction) => [reaction.name, reaction.since]))
        const sinceWhen = (name: string) => since.get(name) ?? meta.now
        // An allergy answers a reaction only if it was still known after that: the other parent may have begun the allergen
        // anew before they logged it.
        const answered = explained.filter(({ name }) => sinceWhen(name) <= next.allergiesAsOf).flatMap(answersTo)
        const sorted = isLess
          ? before
          : {
              ...next,
              seen: all?.map((reaction) => ({ ...reaction, since: sinceWhen(reaction.name) })),
              answers: [...new Set([...(before?.answers ?? []), ...answered])],
            }
        const now: OfBaby = {
          ...sorted,
          unsaved: [...new Set([...unsaved, ...((isPartial && before?.unsaved) || [])])],
          isPartial: isPartial || undefined,
          asOf: sorted.open ? sorted.asOf : 0,
        }
        // Equal lists stay the same ones: no mark is drawn again for a renewal that brings nothing new.
        byBaby[babyId] = copyWithStructuralSharing(before, now)
      },
    },
    reactionsAnswered({ byBaby }, { payload }: PayloadAction<{ babyId: string; reactions: readonly OpenReaction[] }>) {
      const ofBaby = byBaby[payload.babyId]
      if (!ofBaby) return
      ofBaby.open = ofBaby.open?.filter(({ name }) => !payload.reactions.some((one) => one.name === name))
      ofBaby.answers.push(...payload.reactions.flatMap(answersTo))
    },
    askedAboutSaved({ saved }, { payload: babyId }: PayloadAction<string>) {
      delete saved[babyId]
    },
  },
  extraReducers: (builder) => {
    const expect = (state: State, babyId: string, at: number, logs: readonly Reacted[], corrected?: string) => {
      if (!logs.some(({ reactions }) => reactions?.length)) return
      const names = state.byBaby[babyId]?.open?.map(({ name }) => name) ?? []
      // A corrected log shows its new reactions before they are stored.
      const openBefore = corrected ? names.filter((name) => !name.startsWith(`${corrected} `)) : names
      // The parent may not have been asked yet about the one before.
      state.saved[babyId] = { at, openBefore: state.saved[babyId]?.openBefore ?? openBefore }
    }
    builder
      .addCase(resetUser, (state) => {
        state.saved = {}
        for (const ofBaby of Object.values(state.byBaby)) {
          delete ofBaby?.seen
          delete ofBaby?.open
          delete ofBaby?.unsaved
          delete ofBaby?.isPartial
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
