/*
 * Builds the form for a new log on top of `useLogForm`, adding the note check and the sending.
 * `submit` judges the note, fixes the day and time, sends the log through the outbox and, once it
 * is stored, writes the favourite and bookmark separately.
 */
import { useState } from 'react'
import { newFoodLog } from '@/common/logging/newFoodLog'
import { sendFromOutbox } from '@/common/logging/outbox'
import { useBadgeWatch } from '@/common/milestones'
import { navigate, Routes } from '@/core/navigation'
import { translate } from '@/i18n'
import { getTsFromCalendarKey } from '@/model/days'
import type { PickedFood } from '@/model/foods'
import { ErrorHandler } from '@/ui'
import { writeMarks } from './marks'
import { forbiddenIn } from './notes'
import { useLogForm } from './useLogForm'

interface NewLog {
  babyId: string
  food: PickedFood
  day?: string
  isFirst?: boolean
}

/** A form for a food that was eaten once more, or for the first time. */
export function useNewLog({ babyId, food, day, isFirst = false }: NewLog) {
  const watchBadges = useBadgeWatch(babyId)
  const screen = isFirst ? Routes.trackFoodAdd : Routes.trackFoodAddQuick
  // Keys both the answers in the store and the save, so baby "mia" and food "egg" share one form
  // under "mia/egg" wherever it is opened.
  const name = `${babyId}/${food.id}`
  const form = useLogForm({
    name,
    babyId,
    food,
    day,
    refusal: translate('error.SorryHavingTroubleAddingThisToYourTracker'),
    comeBack: () => navigate(Routes.food, { screen, params: { ...food, babyId } }),
  })
  const { told, marks, change } = form
  const { calendarKey, isForLater, reactions, note } = form.values

  const noteFault = isFirst ? undefined : forbiddenIn(note)
  /** Nobody is corrected in the middle of "1/2". */
  const [isNoteJudged, setNoteJudged] = useState(false)
  const judgeNote = () => setNoteJudged(true)

  /** Answers whether it is stored. */
  async function submit(): Promise<boolean> {
    judgeNote()
    if (noteFault) return false
    // A retry reuses the time of the first attempt; only a change of day clears it.
    const ts = told.ts ?? getTsFromCalendarKey(calendarKey)
    // Both go in together, because `tellOfLog` drops the stored time when a day comes without one.
    change({ calendarKey, ts })
    const log = newFoodLog({ food, calendarKey, ts, note, reactions, tryAgain: !isFirst && isForLater })
    const isStored = await form.save(async () => {
      const showBadges = watchBadges()
      const { data, error } = await sendFromOutbox('createLog', { babyId, ...log }, { form: name, title: food.title })
      // No alert here, as the form reports the refusal through `failure`.
      if (error) ErrorHandler({ error, hideAlert: true })
      else showBadges(data && [data])
      return !error
    })
    // `told` is this render's copy, so it still holds the answers after `save` has cleared them
    // from the store. The marks aren't awaited, and their failure doesn't change the result.
    if (isStored) void writeMarks(babyId, food, told, marks, isFirst)
    return isStored
  }
  return { ...form, noteFault: isNoteJudged ? noteFault : undefined, judgeNote, submit }
}
