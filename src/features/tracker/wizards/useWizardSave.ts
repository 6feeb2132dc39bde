import type { UnknownAction } from '@reduxjs/toolkit'
import { openTracker } from '@/core/navigation'
import { setActiveBabyId } from '@/core/session'
import { type RootState, selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { startSave, useIsInSight, useStateOfSave } from '@/ui'
import { type ChosenDay, momentOf } from './day'

export interface Wizard<Log extends ChosenDay> {
  name: string
  of: (state: RootState) => Log
  /** Puts a log in the place of what is there. */
  put: (log: Log) => UnknownAction
  reset: () => UnknownAction
  isEmpty: (log: Log) => boolean
  /** What is left of a log once some of it is stored. */
  without: (log: Log, ids: readonly string[]) => Log
}

export type DatedLog<Log extends ChosenDay> = Log & ReturnType<typeof momentOf>

/** Answers whether all is stored, and tells of each part as soon as it is. */
export type SendLog<Log extends ChosenDay> = (
  log: DatedLog<Log>,
  babyId: string,
  onStored: (ids: readonly string[]) => void,
) => Promise<boolean>

/**
 * Saves the log of a wizard as it stands when the parent presses, and ends only that: they may have left, and begun
 * another one, before there is an answer. `open` leads to the page on which it is saved.
 */
export function useWizardSave<Log extends ChosenDay>(wizard: Wizard<Log>, open: () => void, send: SendLog<Log>) {
  const { name, of, put, reset, isEmpty, without } = wizard
  const dispatch = useAppDispatch()
  const { ts } = useAppSelector(of)
  const state = useStateOfSave(`${name} ${ts}`)
  const isInSight = useIsInSight()
  const refusal = translate('error.SorryHavingTroubleAddingThisToYourTracker')

  async function save() {
    const now = () => of(store.getState())
    const babyId = selectActiveBabyId(store.getState())
    const log = { ...now(), ...momentOf(now()) }
    const isThere = () => now().ts === log.ts
    let left: Log = log
    dispatch(put(log))

    const isStored = await startSave({
      name: `${name} ${log.ts}`,
      refusal,
      isInSight,
      send: () =>
        send(log, babyId, (ids) => {
          left = without(left, ids)
          if (isThere()) dispatch(put(without(now(), ids)))
        }),
      comeBack() {
        const meanwhile = { babyId: selectActiveBabyId(store.getState()), log: now() }
        dispatch(setActiveBabyId(babyId))
        if (!isThere()) dispatch(put(isEmpty(meanwhile.log) ? left : { ...left, waiting: meanwhile }))
        open()
      },
    })
    // What was added meanwhile is still to be saved.
    if (!isStored || !isThere() || !isEmpty(now())) return
    const next = now().waiting
    if (next) dispatch(setActiveBabyId(next.babyId))
    dispatch(next ? put(next.log as Log) : reset())
    // What had made way is saved from the same page.
    if (isInSight() && !next) openTracker()
  }

  return { isSaving: state === 'running', failure: state === 'refused' && refusal, save }
}
