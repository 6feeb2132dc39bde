import { useState } from 'react'
import { useBabyInFront } from '@/common/babies'
import { selectActiveBabyId, useAppSelector } from '@/core/store'

/** Whose log a page is about: that baby's for whom it was opened, also when a message has led to another one since. */
export function useBabyOfPage(named?: string): string {
  const [opened] = useState(useAppSelector(selectActiveBabyId))
  const babyId = named ?? opened
  useBabyInFront(babyId)
  return babyId
}
