import { nanoid, weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import type { Outbox, OutboxLog } from './slice'

/** No form outlives the app, so that the next run takes none of this one for its own. */
const RUN = nanoid()

export const inThisRun = (form: string): string => `${RUN} ${form}`

const isLeft = ({ form }: OutboxLog) => !form?.startsWith(RUN)

const listOf = weakMapMemoize((logs: Outbox, owner: string | null): readonly OutboxLog[] =>
  Object.values(logs).filter((kept) => kept.owner === owner),
)

const unstoredIn = weakMapMemoize((typed: readonly OutboxLog[]): readonly OutboxLog[] =>
  typed.filter(({ storedAt }) => storedAt === undefined),
)

const leftIn = weakMapMemoize((kept: readonly OutboxLog[]): readonly OutboxLog[] => kept.filter(isLeft))

/** The same, and what is stored but stands in no logs yet. */
export const selectOutbox = ({ keptLogs, user }: RootState): readonly OutboxLog[] => listOf(keptLogs, user.id)

/** What the parent who is signed in has typed and isn't stored. */
export const selectUnstored = (state: RootState): readonly OutboxLog[] => unstoredIn(selectOutbox(state))

/** Of that, what no page or sheet holds any more. */
export const selectLeft = (state: RootState): readonly OutboxLog[] => leftIn(selectUnstored(state))
