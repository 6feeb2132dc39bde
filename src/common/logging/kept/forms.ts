import { nanoid, weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import type { Kept, KeptLogs } from './slice'

/** No form outlives the app, so that the next run takes none of this one for its own. */
const RUN = nanoid()

export const inThisRun = (form: string): string => `${RUN} ${form}`

const isLeft = ({ form }: Kept) => !form?.startsWith(RUN)

const listOf = weakMapMemoize((logs: KeptLogs, owner: string | null): readonly Kept[] =>
  Object.values(logs).filter((kept) => kept.owner === owner),
)

const unstoredIn = weakMapMemoize((typed: readonly Kept[]): readonly Kept[] =>
  typed.filter(({ storedAt }) => storedAt === undefined),
)

const leftIn = weakMapMemoize((kept: readonly Kept[]): readonly Kept[] => kept.filter(isLeft))

/** The same, and what is stored but stands in no logs yet. */
export const selectTyped = ({ keptLogs, user }: RootState): readonly Kept[] => listOf(keptLogs, user.id)

/** What the parent who is signed in has typed and isn't stored. */
export const selectKept = (state: RootState): readonly Kept[] => unstoredIn(selectTyped(state))

/** Of that, what no page or sheet holds any more. */
export const selectLeft = (state: RootState): readonly Kept[] => leftIn(selectKept(state))
