/*
 * Collects the actions for a food, shows them in one sheet and starts the review popup's hook
 * beside them.
 */
import type { RefObject } from 'react'
import { ActionBottomSheet } from '@/common/actions/ActionBottomSheet'
import { useLogging } from '@/common/logging'
import type { SheetHandle } from '@/ui'
import type { Food } from './useFood'
import { useFoodActions } from './useFoodActions'
import { useLoggedFood } from './useLoggedFood'
import { useReviewPopup } from './useReviewPopup'

interface FoodSheetsProps {
  food: Food
  actionsSheet: RefObject<SheetHandle | null>
}

/** What can be done with a food. */
export function FoodSheets({ food, actionsSheet }: FoodSheetsProps) {
  // useLogging is called within the argument, yet on every draw and in the same order, as hooks
  // require.
  const actions = useFoodActions(food, {
    openLogs: useLogging(useLoggedFood(food)).showLogs,
    // Reads the ref when called, since current is null until the sheet is mounted.
    openActions: () => actionsSheet.current?.present(),
  })
  useReviewPopup()
  return <ActionBottomSheet sheet={actionsSheet} items={actions} />
}
