/*
 * Lets the parent choose the day with which a food, meal or note wizard starts. One generic step
 * serves all three, and the exported screens differ in the wizard and the route that follows. The
 * choice stays in the component until the button is pressed; then it goes to the log and the next
 * screen opens.
 */
import { useState } from 'react'
import { englishWeekday } from '@/common/logging/englishDates'
import { navigate, Routes, useCurrentDay } from '@/core/navigation'
import { trackPostHog } from '@/core/reports'
import { selectActiveBabyId, store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { useHeader } from '@/ui'
import { type BegunLog, begun, daysFromToday } from './begun'
import { ChooseDayPage } from './ChooseDayPage'
import { foodWizard } from './foodLog'
import { mealWizard } from './mealLog'
import { noteWizard } from './noteLog'
import { useChosenDay } from './useChosenDay'
import type { Wizard } from './useWizardSave'

interface SelectDateProps<Log extends BegunLog> {
  wizard: Wizard<Log>
  next: typeof Routes.trackerSelectFoodsV3 | typeof Routes.trackerSelectMealsV3 | typeof Routes.trackerAddNoteV3
}

/** The first step of each wizard: the day for which something is logged. */
function SelectDate<Log extends BegunLog>({ wizard, next }: SelectDateProps<Log>) {
  const today = useCurrentDay()
  // The baby is read from the store when this callback runs, so the page needn't follow it.
  const { log, choose } = useChosenDay(wizard, (chosen) =>
    wizard.begin(begun(chosen, selectActiveBabyId(store.getState()))),
  )
  // The default holds until a day is pressed: the log's own day if there is one, otherwise today.
  const [day = log?.calendarKey ?? today, setDay] = useState<string>()
  useHeader({ titleTx: 'tastara.tracker.chooseADay', leftIcon: 'back' })
  useLanguage()

  const goOn = () => {
    trackPostHog('tracker_day_selected', { dayOfWeek: englishWeekday(day), daysFromToday: daysFromToday(day) })
    // Comes before `navigate`, so that the next step is opened after the day was handed over.
    choose(day)
    navigate(next)
  }

  return <ChooseDayPage day={day} onDayPress={setDay} button={translate('tastara.tracker.chooseDay')} onChoose={goOn} />
}

export const TrackerSelectDateScreenV3 = () => <SelectDate wizard={foodWizard} next={Routes.trackerSelectFoodsV3} />
export const TrackerSelectDateMealScreenV3 = () => <SelectDate wizard={mealWizard} next={Routes.trackerSelectMealsV3} />
export const TrackerSelectDateNoteScreenV3 = () => <SelectDate wizard={noteWizard} next={Routes.trackerAddNoteV3} />
