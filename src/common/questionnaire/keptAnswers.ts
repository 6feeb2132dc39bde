import { createSlice, type PayloadAction, weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import type { OnboardingAnswersUpdate } from '@/model/babies'

export interface KeptAnswers {
  babyId: string
  /** The account that gave them; nobody else sees them. */
  owner: string | null
  data: OnboardingAnswersUpdate
}

/** What was answered and isn't stored yet, by baby: it goes out as one, together with the screen that follows. */
const keptAnswers = createSlice({
  name: 'keptAnswers',
  initialState: {} as Record<string, KeptAnswers>,
  reducers: {
    answersKept: (state, { payload: { babyId, owner, data } }: PayloadAction<KeptAnswers>) => {
      const before = state[babyId]
      return { ...state, [babyId]: { babyId, owner, data: { ...(before?.owner === owner && before.data), ...data } } }
    },
    answersLetGo: (state, { payload: babyId }: PayloadAction<string>) => {
      const { [babyId]: _, ...others } = state
      return others
    },
  },
})

export const keptAnswersReducer = keptAnswers.reducer
export const { answersKept, answersLetGo } = keptAnswers.actions

const ofOwner = weakMapMemoize((kept: Record<string, KeptAnswers>, owner: string | null): readonly KeptAnswers[] =>
  Object.values(kept).filter((answers) => answers.owner === owner),
)

/** Of the parent who is signed in. */
export const selectKeptAnswers = ({ keptAnswers, user }: RootState): readonly KeptAnswers[] =>
  ofOwner(keptAnswers, user.id)
