import type { Dispatch, RefObject, SetStateAction } from 'react'
import { ActionBottomSheet } from '@/common/actions/ActionBottomSheet'
import { LogSheets, type OpenedLogSheet } from '@/common/logging'
import type { SheetHandle } from '@/ui'
import type { Food } from './useFood'
import { useFoodActions } from './useFoodActions'
import { useLoggedFood } from './useLoggedFood'
import { useReviewPopup } from './useReviewPopup'

interface FoodSheetsProps {
  food: Food
  actionsSheet: RefObject<SheetHandle | null>
  openedLogs: OpenedLogSheet
  setOpenedLogs: Dispatch<SetStateAction<OpenedLogSheet>>
}

/** What comes up over a food's page: what can be done with it and its logs. */
export function FoodSheets({ food, actionsSheet, openedLogs, setOpenedLogs }: FoodSheetsProps) {
  const actions = useFoodActions(food, {
    openLogs: () => setOpenedLogs('logs'),
    openActions: () => actionsSheet.current?.present(),
  })
  useReviewPopup()
  return (
    <>
      <ActionBottomSheet sheet={actionsSheet} items={actions} />
      <LogSheets subject={useLoggedFood(food)} opened={openedLogs} setOpened={setOpenedLogs} />
    </>
  )
}
