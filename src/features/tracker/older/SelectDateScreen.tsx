/*
 * Lets the parent choose a day and then either starts an older log with it or changes the day of
 * the one under way. The isAnother parameter tells the two apart and decides where the button
 * leads. The chosen day stays local until the button is pressed.
 */
import { useState } from 'react'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { goBack, navigate, Routes, useCurrentDay, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { useHeader } from '@/ui'
import { begun } from '../wizards/begun'
import { ChooseDayPage } from '../wizards/ChooseDayPage'
import { useChosenDay } from '../wizards/useChosenDay'
import { kinds } from './kinds'
import { beginOlderLog, olderWizard } from './olderLog'

/** The first step of a log from the older tracker, and the way from its last one to another day. */
export function SelectDateScreen() {
  const { selectedType: type, isAnother = false } = useParams(Routes.selectDate)
  const begin = (chosen: string) => beginOlderLog({ ...begun(chosen, null), type })
  const { log, choose } = useChosenDay(olderWizard, begin, isAnother)
  const today = useCurrentDay()
  // Until a day is pressed the state is undefined and the default applies: the day of the log if
  // it has one, else today.
  const [day = log?.calendarKey ?? today, setDay] = useState<string>()
  const isFixed = Boolean(log?.babyId)
  useHeader(
    { titleTx: kinds[type].title, leftIcon: 'back', RightActionComponent: <HeaderProfile isFixed={isFixed} /> },
    [isFixed],
  )
  useLanguage()

  const goOn = () => {
    // The day is handed over before leaving, because the next page reads the log from the store. A
    // note has no items to pick and goes straight to the preview.
    choose(day)
    if (isAnother) goBack()
    else navigate(type === 'note' ? Routes.trackerPreview : Routes.selectFoods)
  }

  return (
    <ChooseDayPage day={day} onDayPress={setDay} button={translate('tracker.selectDate')} onChoose={goOn}>
      <HeaderTray />
    </ChooseDayPage>
  )
}
