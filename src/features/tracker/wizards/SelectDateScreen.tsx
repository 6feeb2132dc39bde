import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { useState } from 'react'
import { englishWeekday } from '@/common/logging/englishDates'
import { navigate, Routes } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getCalendarKey } from '@/model/days'
import { useHeader } from '@/ui'
import { DayPage } from './DayPage'
import { daysFromToday } from './day'
import { initializeTrackerFoodLog } from './foodLog'
import { initializeTrackerMealLog } from './mealLog'
import { initializeTrackerNoteLog } from './noteLog'

interface SelectDateProps {
  begin: ActionCreatorWithPayload<string>
  next: typeof Routes.trackerSelectFoodsV3 | typeof Routes.trackerSelectMealsV3 | typeof Routes.trackerAddNoteV3
}

/** The first step of each wizard: the day for which something is logged. */
function SelectDate({ begin, next }: SelectDateProps) {
  const dispatch = useAppDispatch()
  const [day, setDay] = useState(() => getCalendarKey())
  useHeader({ titleTx: 'tastara.tracker.chooseADay', leftIcon: 'back' })
  useLanguage()

  const choose = () => {
    trackPostHog('tracker_day_selected', { dayOfWeek: englishWeekday(day), daysFromToday: daysFromToday(day) })
    dispatch(begin(day))
    navigate(next)
  }

  return <DayPage day={day} onDayPress={setDay} button={translate('tastara.tracker.chooseDay')} onChoose={choose} />
}

export const TrackerSelectDateScreenV3 = () => (
  <SelectDate begin={initializeTrackerFoodLog} next={Routes.trackerSelectFoodsV3} />
)
export const TrackerSelectDateMealScreenV3 = () => (
  <SelectDate begin={initializeTrackerMealLog} next={Routes.trackerSelectMealsV3} />
)
export const TrackerSelectDateNoteScreenV3 = () => (
  <SelectDate begin={initializeTrackerNoteLog} next={Routes.trackerAddNoteV3} />
)
