/*
 * Shows the tracker's day with all four kinds of marks in the calendar. `DayPage` loads the logs
 * and hands them over with the state of their answers, `DayLogs` draws them, and this screen adds
 * what an empty day should say.
 */
import { StyleSheet, View } from 'react-native'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { aeroTheme, Loading, Text } from '@/ui'
import { DayLogs } from './DayLogs'
import { DayPage } from './DayPage'
import type { DayMark } from './dots'

const foods: DayMark = { of: 'foods', color: '#446CB8', label: 'tracker.foods' }
const reactions: DayMark = { of: 'reactions', color: '#B2351D', label: 'tracker.reactions' }
const meals: DayMark = { of: 'meals', color: '#0B673B', label: 'tastara.tracker.legend.meals' }
const notes: DayMark = { of: 'notes', color: '#F2782A', label: 'tracker.notes' }

/**
 * Kept outside the component because `marks` has to stay the same list between renders. The dots
 * follow `marks`, while `legend` only changes the reading order beneath the calendar.
 */
const calendar = {
  marks: [foods, reactions, meals, notes],
  legend: [foods, meals, notes, reactions],
  onTurn: () => trackPostHog(POSTHOG_EVENTS.trackerPreviousDayViewed),
}

/** The calendar, and everything logged on its day. */
export const TrackerScreenV3 = () => (
  <DayPage calendar={calendar} title="tastara.tracker.sections.todayLogs">
    {(logged, answers) => {
      const isEmpty = Object.values(logged).every((logs) => logs.length === 0)
      // An empty day is called empty only when all three answers are known. If foods and meals are
      // known but notes failed, neither the spinner nor the message shows, and the strip of
      // `DayPage` speaks instead.
      const states = Object.values(answers).map(({ state }) => state)
      return (
        <>
          <DayLogs {...logged} />
          {isEmpty && states.includes('loading') && (
            <View style={styles.empty}>
              <Loading />
            </View>
          )}
          {isEmpty && states.every((state) => state === 'known') && (
            <View style={styles.empty}>
              <Text tx="tastara.tracker.emptyState.message" style={styles.message} />
            </View>
          )}
        </>
      )
    }}
  </DayPage>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  empty: { paddingVertical: 32, paddingHorizontal: 20 },
  message: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
