import type { BabyRecord } from '@/model/babies'

export interface TrayBabiesProps {
  babies: readonly string[]
  /** Where the active baby stands; -1 when the list lacks it. */
  activeIndex: number
  onItemPress: (baby: BabyRecord) => void
}
