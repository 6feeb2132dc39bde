import { useLayoutEffect } from 'react'
import { forBaby } from '@/common/babies'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { getCalendarKey } from '@/model/days'
import type { PickedFood } from '@/model/foods'
import type { FoodLog } from '@/model/logs'
import { type Outcome, useSave } from '@/ui'
import { useMarks } from './marks'
import { beginLog, forgetLog, type Told, tellOfLog } from './told'

interface LogForm {
  /** The same for one log, and for no other. */
  name: string
  babyId: string
  food: PickedFood
  /** The log that is being corrected. */
  stored?: FoodLog
  /** Today where absent. */
  day?: string
  refusal: string
  /** Leads back to the form for a parent who left while it was being saved. */
  comeBack: () => void
}

const NONE: readonly string[] = []

/** The fields of every form that logs a food: what the parent has told, and what is stored where they told nothing. */
export function useLogForm({ name, babyId, food, stored, day, refusal, comeBack }: LogForm) {
  const dispatch = useAppDispatch()
  const inLists = useMarks(food)
  // Of the log that is corrected the form shows what it says itself.
  const marks = { ...inLists, ...(stored && { isForLater: stored.tryAgain }) }
  const { isSaving, failure, save } = useSave(refusal, {
    name,
    comeBack: forBaby(babyId, comeBack),
  })
  const told: Told = useAppSelector(({ toldLogs }) => toldLogs[name]) ?? {}

  // What was refused is still there for whoever comes back to it.
  const isKept = isSaving || failure !== false
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another log begins anew
  useLayoutEffect(() => {
    // The day stays as it shows, also past midnight.
    if (!isKept) dispatch(beginLog({ name, told: stored ? {} : { calendarKey: day ?? getCalendarKey() } }))
  }, [name])

  return {
    food,
    isCorrection: stored !== undefined,
    /** What the parent found. */
    marks,
    /** What the parent has answered. */
    told,
    values: {
      calendarKey: told.calendarKey ?? stored?.calendarKey ?? getCalendarKey(),
      isFavourite: told.isFavourite ?? marks.isFavourite,
      isForLater: told.isForLater ?? marks.isForLater,
      reactions: told.reactions ?? stored?.reactions ?? NONE,
      note: told.note ?? stored?.note ?? '',
    },
    change: (changes: Told) => void dispatch(tellOfLog({ name, changes })),
    isSaving,
    failure,
    /** It was refused, or is being saved, and shows what was told then. */
    isKept,
    /** Answers whether it is stored. */
    async save(send: () => Promise<Outcome>): Promise<boolean> {
      const isStored = await save(send)
      if (isStored) dispatch(forgetLog(name))
      return isStored
    },
  }
}

export type FilledForm = ReturnType<typeof useLogForm>
