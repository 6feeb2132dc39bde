import { type PropsWithChildren, useState } from 'react'
import { useSeenAgain, useWhileSeen } from '@/core/navigation'
import { Asked, keepYoung, renew } from '@/core/rest'
import { store } from '@/core/store'

/** Small beside the age that `keepYoung` allows, so that no answer gets much older. */
const LOOK_AGAIN = 5000

/** Keeps what a page shows as young as it has to be, whatever that is: no page has to ask for it. */
export function Renewed({ children }: PropsWithChildren) {
  const [asked] = useState(() => new Set<string>())
  useSeenAgain(() => store.dispatch(renew(asked)))
  useWhileSeen(() => store.dispatch(keepYoung(asked)), LOOK_AGAIN)
  return <Asked value={asked}>{children}</Asked>
}
