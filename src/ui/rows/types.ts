import type { ReactNode, Ref } from 'react'

export interface SnapHandle {
  snapToItem: (index: number) => void
}

export interface SnapRowProps {
  ref?: Ref<SnapHandle>
  /** From one resting place to the next; each child stands at one of them. */
  interval: number
  firstItem?: number
  paddingLeft: number
  paddingRight: number
  /** After the row has come to rest, whoever moved it. */
  onSnapToItem?: (index: number) => void
  children: ReactNode[]
}
