import type { ReactElement } from 'react'
import { getScreenWidth } from '@/platform'
import { BabiesCarousel } from '../../babies/switcher'

export interface SwitcherListProps {
  items: readonly string[]
  firstItem: number
  renderItem: (id: string) => ReactElement
}

/** Narrow enough for the second neighbour to look in from the edge: there may be more, or the tile that adds a baby. */
const ITEM = 0.24

export const SwitcherList = ({ items, firstItem, renderItem }: SwitcherListProps) => (
  <BabiesCarousel babies={items} firstItem={firstItem} itemWidth={getScreenWidth() * ITEM} renderItem={renderItem} />
)
