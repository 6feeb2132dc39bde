/*
 * Lets the parent pick the day of a log, either to begin one or to change the day of one under
 * way. The pick stays in local state until the button is pressed, and only then goes to the store,
 * before the navigation.
 */
import { useEffect, useState } from 'react'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { goBack, navigate, Routes, useParams } from '@/core/navigation'
import { store, useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getCalendarKey } from '@/model/days'
import { useHeader } from '@/ui'
import { DayPage } from '../wizards/DayPage'
import { beginTrackerLog, setTrackerSelectedDate } from '../wizards/foodLog'
import { kinds } from './kinds'

/** The first step of a log from the older tracker, and the way from its last one to another day. */
export function SelectDateScreen() {
  const { selectedType, isAnother = false } = useParams(Routes.selectDate)
  const dispatch = useAppDispatch()
  // Read once, on the first render. Another day starts from the one in the log, and everything
  // else, an empty key included, from today.
  const [day, setDay] = useState(() => (isAnother && store.getState().trackerFoodLog.calendarKey) || getCalendarKey())
  useHeader({ titleTx: kinds[selectedType].title, leftIcon: 'back', RightActionComponent: <HeaderProfile /> })
  useLanguage()
  useEffect(() => {
    if (!isAnother) dispatch(beginTrackerLog(selectedType))
  }, [dispatch, isAnother, selectedType])

  const choose = () => {
    dispatch(setTrackerSelectedDate(day))
    // A note has no foods to choose, so it skips that step.
    if (isAnother) goBack()
    else navigate(selectedType === 'note' ? Routes.trackerPreview : Routes.selectFoods)
  }

  return (
    <DayPage day={day} onDayPress={setDay} button={translate('tracker.selectDate')} onChoose={choose}>
      <HeaderTray />
    </DayPage>
  )
}
