import { useScrollToTop } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, useBabyAllergies } from '@/common/babies'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { dataOf, recipesApi, trackerApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Loading, RefreshControl, RetryStrip, Text } from '@/ui'
import { useTrackerHeader } from '../frame/useTrackerHeader'
import { DayLogs } from './DayLogs'
import type { DayMark } from './dots'
import { TrackerCalendar } from './TrackerCalendar'
import { useLogs, useNotes } from './useLogs'

const NOTHING: readonly never[] = []

const foodMark: DayMark = { of: 'foods', color: '#446CB8', label: 'tracker.foods' }
const reactionMark: DayMark = { of: 'reactions', color: '#B2351D', label: 'tracker.reactions' }
const mealMark: DayMark = { of: 'meals', color: '#0B673B', label: 'tastara.tracker.legend.meals' }
const noteMark: DayMark = { of: 'notes', color: '#F2782A', label: 'tracker.notes' }
const marks = [foodMark, reactionMark, mealMark, noteMark]
const legend = [foodMark, mealMark, noteMark, reactionMark]

/** The calendar, and everything logged on its day. */
export function TrackerScreenV3() {
  const day = useAppSelector(({ tracker }) => tracker.calendarKey)
  const { foods, meals, foodDays, mealDays } = useLogs()
  const { notes, noteDays } = useNotes(day.slice(0, 7))
  const allergies = useBabyAllergies()
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  useLanguage()

  const ofDay = {
    foods: foodDays.get(day) ?? NOTHING,
    meals: mealDays.get(day) ?? NOTHING,
    notes: noteDays.get(day) ?? NOTHING,
  }
  const isLong = ofDay.foods.length > 0 || ofDay.meals.length > 0 || ofDay.notes.length > 1
  const isEmpty = !isLong && !ofDay.notes.some((note) => note.notes.trim())
  const answers = [foods, meals, notes]
  const failed = answers.flatMap((answer) => (answer.state === 'failed' ? answer : []))
  const onScroll = useTrackerHeader(isLong)
  const refresh = useRefresh(day)

  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl {...refresh} />}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.content}
    >
      <TrackerCalendar
        foodDays={foodDays}
        mealDays={mealDays}
        marks={marks}
        legend={legend}
        reachesOut={false}
        onTurn={() => trackPostHog(POSTHOG_EVENTS.trackerPreviousDayViewed)}
      />
      <Text accessibilityRole="header" tx="tastara.tracker.sections.todayLogs" style={styles.heading} />
      {failed.length > 0 && (
        <RetryStrip
          text={translate('tastara.tracker.notLoaded')}
          onRetry={() => Promise.all(failed.map(({ retry }) => retry()))}
        />
      )}
      <AllergiesNotKnown allergies={allergies} />
      <DayLogs {...ofDay} reactsTo={dataOf(allergies)} />
      {isEmpty && answers.some(({ state }) => state === 'loading') && (
        <View style={styles.empty}>
          <Loading />
        </View>
      )}
      {isEmpty && answers.every(({ state }) => state === 'known') && (
        <View style={styles.empty}>
          <Text tx="tastara.tracker.emptyState.message" style={styles.message} />
        </View>
      )}
    </ScrollView>
  )
}

const again = { forceRefetch: true, subscribe: false }

/** A failure leaves what was there. */
function useRefresh(day: string) {
  const babyId = useAppSelector(selectActiveBabyId)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = async () => {
    setIsRefreshing(true)
    await Promise.all([
      store.dispatch(trackerApi.endpoints.getLogsForBaby.initiate(babyId, again)),
      store.dispatch(recipesApi.endpoints.getAllRecipeLogs.initiate(babyId, again)),
      store.dispatch(trackerApi.endpoints.getNoteLogsByMonth.initiate({ babyId, yearMonth: day.slice(0, 7) }, again)),
    ])
    setIsRefreshing(false)
  }
  return { refreshing: isRefreshing, onRefresh: refresh }
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  content: { gap: 20, paddingTop: 8, paddingBottom: 96 },
  heading: { ...text.bold.xl, paddingHorizontal: 20, color: colors.brandPrimary },
  empty: { paddingVertical: 32, paddingHorizontal: 20 },
  message: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
