import { nanoid, weakMapMemoize } from '@reduxjs/toolkit'
import type { RootState } from '@/core/store'
import type { Outbox, OutboxLog } from './slice'

/** No form outlives the app, so that the next run takes none of this one for its own. */
const RUN = nanoid()

export const inThisRun = (form: string): string => `${RUN} ${form}`

const isLeftBehind = ({ form }: OutboxLog) => !form?.startsWith(RUN)

const listOf = weakMapMemoize((logs: Outbox, owner: string | null): readonly OutboxLog[] =>
  Object.values(logs).filter((kept) => kept.owner === owner),
)

const unstoredIn = weakMapMemoize((typed: readonly OutboxLog[]): readonly OutboxLog[] =>
  typed.filter(({ storedAt }) => storedAt === undefined),
)

const leftBehindIn = weakMapMemoize((kept: readonly OutboxLog[]): readonly OutboxLog[] => kept.filter(isLeftBehind))

/** What the parent who is signed in has typed and no logs tell of yet; the service may have it already. */
export const selectOutbox = ({ keptLogs, user }: RootState): readonly OutboxLog[] => listOf(keptLogs, user.id)

/** Of that, what the service doesn't have as far as we know. */
export const selectUnstored = (state: RootState): readonly OutboxLog[] => unstoredIn(selectOutbox(state))

/** Of that, what no page or sheet holds any more: the parent finds it among the unsaved logs. */
export const selectLeftBehind = (state: RootState): readonly OutboxLog[] => leftBehindIn(selectUnstored(state))
