/*
 * Hands the items to the shared carousel as its babies, passing firstItem and renderItem through
 * unchanged.
 */
import type { ReactElement } from 'react'
import { BabiesCarousel } from '@/common/babies/switcher'

export interface SwitcherListProps {
  items: readonly string[]
  firstItem: number
  renderItem: (id: string) => ReactElement
}

export const SwitcherList = ({ items, ...carousel }: SwitcherListProps) => (
  <BabiesCarousel babies={items} {...carousel} />
)
