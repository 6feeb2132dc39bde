/*
 * Frames a day of the tracker: a calendar on top, and below it whatever the caller draws from that
 * day's logs. The day comes from the store, where the calendar writes it, so a press there brings
 * new lists to `children`. Foods and meals are loaded as a whole history and notes by the month.
 * Failed answers are gathered into one strip with one retry, and pulling down asks for everything
 * again.
 */
import { useScrollToTop } from '@react-navigation/native'
import { type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { AllergiesNotKnown } from '@/common/babies'
import { askNow, type Known, type NoteLog, recipesApi, trackerApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import type { EatenMeal, FoodLog } from '@/model/logs'
import { aeroTheme, RefreshControl, RetryStrip, Text, useBusy } from '@/ui'
import { useTrackerHeader } from '../frame/useTrackerHeader'
import { TrackerCalendar, type TrackerCalendarProps } from './TrackerCalendar'
import { useLogs, useNotes } from './useLogs'

/** Everything of one day, newest first. */
export interface LoggedDay {
  foods: readonly FoodLog[]
  meals: readonly EatenMeal[]
  notes: readonly NoteLog[]
}

type DayPageProps = {
  /**
   * The days are left out because the page fills them in from its own logs.
   */
  calendar: Omit<TrackerCalendarProps, 'foodDays' | 'mealDays'>
  /** Between the calendar and what was logged, whatever day it shows. */
  title?: TranslationKey
  /** What the day needs to know beside its logs. */
  needs?: readonly Known<unknown>[]
  /**
   * An empty list can mean that nothing was logged or that nothing has loaded. The answers tell
   * the two apart.
   */
  children: (day: LoggedDay, answers: { [Kind in keyof LoggedDay]: Known<unknown> }) => ReactNode
}

/**
 * One shared list, so that an empty day does not look changed on each render to the memos that
 * depend on it.
 */
const NOTHING: readonly never[] = []

/** The calendar, and everything logged on its day. What could not be loaded is said once, above the rest. */
export function DayPage({ calendar, title, needs = NOTHING, children }: DayPageProps) {
  const day = useAppSelector(({ tracker }) => tracker.calendarKey)
  const { foods, meals, foodDays, mealDays } = useLogs()
  // The key "2026-05-04" gives the month "2026-05".
  const { notes, noteDays } = useNotes(day.slice(0, 7))
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  useLanguage()

  const logged: LoggedDay = {
    foods: foodDays.get(day) ?? NOTHING,
    meals: mealDays.get(day) ?? NOTHING,
    notes: noteDays.get(day) ?? NOTHING,
  }
  // One food or meal makes the page long, but a single note does not. Two notes do.
  const isLong = logged.foods.length > 0 || logged.meals.length > 0 || logged.notes.length > 1
  // `flatMap` filters and narrows the type at once, so that `retry` can be called on each failed
  // answer. The caller's `needs` are retried along with the logs.
  const failed = [foods, meals, notes, ...needs].flatMap((answer) => (answer.state === 'failed' ? answer : []))
  const onScroll = useTrackerHeader(isLong)
  const [isRefreshing, refresh] = useRefresh(day)

  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.content}
    >
      {/* In sight on a low screen, and never under the plus sign. */}
      {failed.length > 0 && (
        <RetryStrip
          text={translate('tastara.tracker.notLoaded')}
          onRetry={() => Promise.all(failed.map(({ retry }) => retry()))}
        />
      )}
      <TrackerCalendar {...calendar} foodDays={foodDays} mealDays={mealDays} />
      {title && <Text accessibilityRole="header" tx={title} style={styles.heading} />}
      <AllergiesNotKnown />
      {children(logged, { foods, meals, notes })}
    </ScrollView>
  )
}

/** A failure leaves what was there. */
function useRefresh(day: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  // Asks past the cache for the active baby's foods and meals, and for the notes of the selected
  // day's month alone.
  return useBusy(() =>
    Promise.all([
      store.dispatch(askNow(trackerApi.endpoints.getLogsForBaby, babyId)),
      store.dispatch(askNow(recipesApi.endpoints.getAllRecipeLogs, babyId)),
      store.dispatch(askNow(trackerApi.endpoints.getNoteLogsByMonth, { babyId, yearMonth: day.slice(0, 7) })),
    ]),
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  content: { gap: 20, paddingTop: 8, paddingBottom: 96 },
  heading: { ...text.bold.xl, paddingHorizontal: 20, color: colors.brandPrimary },
})
