import type { ReactElement, ReactNode, Ref } from 'react'
import type { SideDragProps } from '../drag/types'

export interface CardStackHandle {
  resetToFirst: () => void
}

export interface CardStackProps<Item> {
  ref?: Ref<CardStackHandle>
  /** What the cards are, for those who can't see them. */
  label: string
  items: readonly Item[]
  keyOf: (item: Item) => string
  renderItem: (item: Item, index: number) => ReactElement
  width: number
  height: number
  /** After a card has come to rest in front, whoever moved it. */
  onSnapToItem?: (index: number) => void
}

export interface StackFrameProps extends SideDragProps {
  label: string
  /** Which card lies in front, in words. */
  position: string
  /** 1 for the next card, -1 for the one before; missing when there is no other. */
  onStep?: (step: 1 | -1) => void
  children: ReactNode
}
