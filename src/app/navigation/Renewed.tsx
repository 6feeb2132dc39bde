import { type PropsWithChildren, useState } from 'react'
import { useSeenAgain } from '@/core/navigation'
import { Asked, renew } from '@/core/rest'
import { store } from '@/core/store'

/** Lets a page ask anew for what it shows when a parent comes back to it after a while. */
export function Renewed({ children }: PropsWithChildren) {
  const [asked] = useState(() => new Set<string>())
  useSeenAgain(() => store.dispatch(renew(asked)))
  return <Asked value={asked}>{children}</Asked>
}
