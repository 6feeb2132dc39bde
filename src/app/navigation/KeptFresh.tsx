import { type PropsWithChildren, useState } from 'react'
import { useSeenAgain, useWhileSeen } from '@/core/navigation'
import { keepFresh, PageReads, refetchShown } from '@/core/rest'
import { store } from '@/core/store'

/** Small beside the age that `keepFresh` allows, so that no answer gets much older. */
const LOOK_AGAIN = 5000

/** Keeps what a page shows as young as it has to be, whatever that is: no page has to ask for it. */
export function KeptFresh({ children }: PropsWithChildren) {
  const [read] = useState(() => new Set<string>())
  useSeenAgain(() => store.dispatch(refetchShown(read)))
  useWhileSeen(() => store.dispatch(keepFresh(read)), LOOK_AGAIN)
  return <PageReads value={read}>{children}</PageReads>
}
