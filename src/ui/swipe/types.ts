import type { ReactNode, Ref } from 'react'
import type { useAnimatedStyle } from '@/platform/motion'

export interface SwipeRowHandle {
  close: () => void
}

export interface SwipeRowProps {
  ref?: Ref<SwipeRowHandle>
  /** What lies to the right of the row until it is swiped aside, usually `RightActions`. */
  actions: ReactNode
  /** A row that is switched off closes. */
  isEnabled?: boolean
  children: ReactNode
}

export interface RowFrameProps extends Pick<SwipeRowProps, 'actions' | 'isEnabled' | 'children'> {
  slide: ReturnType<typeof useAnimatedStyle>
  isOpen: boolean
  setOpen: (isOpen: boolean) => void
  onActionsWidth: (width: number) => void
}
