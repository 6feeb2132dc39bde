/*
 * Makes everything inside unreachable at once with `inert`, and tells the children the same
 * through context.
 */
import type { ReactNode } from 'react'
import { ReachableContext } from './useIsReachable'

export const Reachable = ({ isReachable, children }: { isReachable: boolean; children: ReactNode }) => (
  <div inert={!isReachable} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
    <ReachableContext value={isReachable}>{children}</ReachableContext>
  </div>
)
