import type { UnknownAction } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { goBack, isOpen, navigate, openTracker, Routes } from '@/core/navigation'
import { setActiveBabyId } from '@/core/session'
import { type RootState, selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { alert } from '@/platform'
import { startSave, stateOfSave, useIsInSight, useStateOfSave } from '@/ui'
import { type BegunLog, begun, type Settled, settled } from './begun'
import { keepOnly, type Part, sendParts } from './parts'
import { useLeaving } from './useLeaving'

const FIRST_PAGES = [
  Routes.trackerSelectDateV3,
  Routes.trackerSelectDateMealV3,
  Routes.trackerSelectDateNoteV3,
  Routes.selectDate,
] as const

export interface Wizard<Log extends BegunLog> {
  of: (state: RootState) => Log
  setDay: (calendarKey: string) => UnknownAction
  /** Puts a log in the place of what is there. */
  put: (log: Log) => UnknownAction
  /** Puts an empty one there. */
  begin: (log: BegunLog) => UnknownAction
  isEmpty: (log: Log) => boolean
  /** What is left of a log once some of it is stored. */
  without: (log: Log, ids: readonly string[]) => Log
  /** The page on which it begins, and the one on which it is saved. */
  first: (typeof FIRST_PAGES)[number]
  last:
    | typeof Routes.trackerConfirmFoodsV3
    | typeof Routes.trackerConfirmMealV3
    | typeof Routes.trackerAddNoteV3
    | typeof Routes.trackerPreview
}

export interface WizardToSave<Log extends BegunLog> extends Wizard<Log> {
  /** What is sent of it. */
  partsOf: (log: Settled<Log>) => readonly Part[]
  areTogether?: boolean
  /** What an alert says of a refusal; without it the page does. */
  alertOfRefusal?: string
}

/**
 * Saves the log of a wizard as it stands when the parent presses, and ends only that: they may have left, and begun
 * another one, before there is an answer.
 */
export function useWizardSave<Log extends BegunLog>(wizard: WizardToSave<Log>) {
  const { of, put, begin, isEmpty, without, partsOf, areTogether = false, alertOfRefusal, first, last } = wizard
  const dispatch = useAppDispatch()
  const shown = useAppSelector(of)
  const state = useStateOfSave(shown.id)
  const isInSight = useIsInSight()
  const refusal = translate('error.SorryHavingTroubleAddingThisToYourTracker')
  useLeaving(wizard)

  // Whoever takes everything out again doesn't want to save it any more.
  const isGivenUp = isEmpty(shown)
  useEffect(() => {
    if (isGivenUp) keepOnly(shown.id)
  }, [isGivenUp, shown.id])

  async function save() {
    const now = () => of(store.getState())
    const log = settled(now(), selectActiveBabyId(store.getState()))
    const isThere = () => now().id === log.id
    let left: Log = log
    dispatch(put(log))

    const isStored = await startSave({
      name: log.id,
      refusal,
      isInSight,
      send: () =>
        sendParts(log.id, partsOf(log), {
          areTogether,
          onStored(ids) {
            left = without(left, ids)
            if (isThere()) dispatch(put(without(now(), ids)))
          },
        }),
      comeBack() {
        const other = now()
        const isBegun = isOpen(first, last) && !isEmpty(other)
        const waiting = isBegun ? settledBaby(other) : undefined
        dispatch(setActiveBabyId(log.babyId))
        if (!isThere()) dispatch(put({ ...left, waiting }))
        navigate(last)
      },
    })
    if (alertOfRefusal && stateOfSave(log.id) === 'refused' && isInSight()) {
      alert({ title: 'Error', message: alertOfRefusal })
    }
    // What was added meanwhile is still to be saved.
    if (!isStored || !isThere() || !isEmpty(now())) return
    const waiting = now().waiting as Log | undefined
    // Who went back to the list meanwhile may tick more there.
    dispatch(waiting ? put(waiting) : begin(begun(log.calendarKey, shown.babyId)))
    // What had made way is saved from the same page.
    if (!isInSight() || waiting) return
    // A log of another kind waits on its own pages below.
    if (isOpen(...FIRST_PAGES.filter((page) => page !== first))) goBack()
    else openTracker()
  }

  return { isSaving: state === 'running', failure: state === 'refused' && !alertOfRefusal && refusal, save }
}

/** Another baby takes the place of the active one now. */
const settledBaby = <Log extends BegunLog>(log: Log): Log => ({
  ...log,
  babyId: log.babyId ?? selectActiveBabyId(store.getState()),
})
