import type { ReactNode } from 'react'

/** The three functions are worklets: they follow the finger beside the screens, and only move shared values. */
export interface SideDragProps {
  isEnabled?: boolean
  onStart: () => void
  /** `distance` grows to the right. */
  onMove: (distance: number) => void
  /** `speed` in points a millisecond. */
  onEnd: (distance: number, speed: number) => void
  children: ReactNode
}

export interface PullDownProps {
  label: string
  onPull: () => void
  children: ReactNode
}
