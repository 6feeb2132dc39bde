import { ScrollView } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { DayPicker } from '@/ui'
import { setCalendarKey } from '../state'

export function TrackerScreenV3() {
  const dispatch = useAppDispatch()
  const day = useAppSelector(({ tracker }) => tracker.calendarKey)
  return (
    <ScrollView contentContainerStyle={{ padding: 20 }}>
      <DayPicker day={day} onDayPress={(next) => dispatch(setCalendarKey(next))} />
    </ScrollView>
  )
}
