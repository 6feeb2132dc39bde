import type { UnknownAction } from '@reduxjs/toolkit'
import { useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { useStateOfSave } from '@/ui'
import type { BegunLog } from './begun'
import { useLeaving } from './useLeaving'
import type { Wizard } from './useWizardSave'

/**
 * For the page on which a log begins: the day chosen there begins it. Chosen again by a parent who came back, it only
 * changes the day of what was written since, unless that is on its way already.
 */
export function useChosenDay<Log extends BegunLog>(
  wizard: Wizard<Log>,
  begin: (calendarKey: string) => UnknownAction,
  isBegun = false,
) {
  const { of, setDay } = wizard
  const dispatch = useAppDispatch()
  useLeaving(wizard)
  const log = useAppSelector(of)
  const isSaving = useStateOfSave(log.id) === 'running'
  const [hasBegun, setHasBegun] = useState(isBegun)
  const begunLog = hasBegun && log.id && !isSaving ? log : undefined
  return {
    log: begunLog,
    choose(calendarKey: string) {
      dispatch(begunLog ? setDay(calendarKey) : begin(calendarKey))
      setHasBegun(true)
    },
  }
}
