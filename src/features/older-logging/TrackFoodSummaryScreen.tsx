/*
 * Lists the logs of one food, grouped by day, below a band that leads to the food's own page. The
 * food comes from the route and its logs from the history, which may still be loading or may have
 * failed. Each card opens the page that corrects or deletes its log.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { englishDay } from '@/common/logging/englishDates'
import { useFoodHistory } from '@/common/logging/foodHistory'
import { goBack, navigate, Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { type FoodLog, newestDayFirst } from '@/model/logs'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme, Loading, LoadingFailed, Screen, Text, useHeader } from '@/ui'
import { FoodBand } from './FoodBand'
import { useFoodToLog } from './useFoodToLog'

/** Every time that the baby ate a food, the newest day first. */
export function TrackFoodSummaryScreen() {
  // The flag concerns only the way back and is split off, so that what remains describes the food.
  const { isSearchStack = false, ...opened } = useParams(Routes.trackFoodSummary)
  const food = useFoodToLog(opened)
  // Used by the band, and also by the cross in the header when the page was opened with
  // isSearchStack; otherwise the cross goes one step back.
  const openPage = () => navigate(Routes.food, { screen: Routes.foodDetails, params: food })
  useHeader({ titleTx: 'pageTitle.foodSummary', leftIcon: 'cross', onLeftPress: isSearchStack ? openPage : goBack }, [
    food.id,
  ])
  useLanguage()
  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      <ScrollView>
        <FoodBand food={food} onPress={openPage} />
        <Logs food={food} />
      </ScrollView>
    </Screen>
  )
}

/**
 * Kept apart from the screen, so that the band with the food is there at once while the history
 * loads, and stays there when it fails.
 */
function Logs({ food }: { food: PickedFood }) {
  const history = useFoodHistory()
  if (history.state === 'loading') return <Loading size="large" />
  if (history.state === 'failed') return <LoadingFailed onRetry={history.retry} />
  // The history can be read only after the two returns above: data is used here as a function that
  // picks out the logs of one food.
  const logs = history.data(food)
  // A food without logs gets a message in place of the heading and an empty list.
  if (logs.length === 0) return <Text tx="common.notTrackedItem" style={styles.none} />
  return (
    <View style={styles.days}>
      <Text accessibilityRole="header" tx="common.yourNotes" style={styles.heading} />
      {newestDayFirst(logs).map(([day, ofDay]) => (
        <View key={day} style={styles.day}>
          <Day day={day} />
          <View style={styles.logs}>
            {ofDay.map((log) => (
              <Card key={log.id} food={food} log={log} />
            ))}
          </View>
        </View>
      ))}
    </View>
  )
}

/** "05" over "Mar". */
function Day({ day }: { day: string }) {
  // For "2025-03-05", slice(8) leaves "05", and the first word of the English date is the month.
  // The leading zero stays, because the day is cut from the text and not turned into a number.
  const [month] = englishDay(day).split(' ')
  return (
    <View style={styles.date}>
      <Text text={day.slice(8)} style={styles.number} />
      <Text text={month} style={styles.month} />
    </View>
  )
}

/** What was typed in under a name of its own is told by it. */
const notesOf = ({ customTitle, note }: FoodLog) => (customTitle === undefined ? note : `${customTitle}: ${note}`)

/**
 * Whether there are notes is judged on the trimmed text, so a note of blanks reads as none, but
 * the text is shown untrimmed. A title of its own always counts: with the title "Soup" and an
 * empty note the text is "Soup: ", which is not blank. The log's id goes along with the food,
 * because the next page looks the log up in the history by it.
 */
const Card = ({ food, log }: { food: PickedFood; log: FoodLog }) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => navigate(Routes.trackFoodUpdate, { ...food, logId: log.id })}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    {log.reactions.length > 0 && <Text text={getReactionsString(log.reactions)} style={styles.reactions} />}
    <Text
      text={notesOf(log).trim() ? `${translate('tracker.notes')}: ${notesOf(log)}` : translate('tracker.noNotes')}
      style={styles.note}
    />
  </Pressable>
)

/**
 * Read by the styles right below as the module loads, so it has to stand before them.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1 },
  none: { ...text.regular.base, paddingVertical: 48, textAlign: 'center', color: colors.textLighter },
  days: { gap: 16, padding: 20 },
  heading: { ...text.bold.lg, color: colors.brandPrimary },
  day: { flexDirection: 'row', gap: 12 },
  date: { width: 48, alignItems: 'center', paddingTop: 8 },
  number: { ...text.bold.xl, color: colors.brandPrimary },
  month: { ...text.regular.sm, color: colors.textLighter },
  logs: { flex: 1, gap: 8 },
  card: {
    minHeight: 56,
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
  },
  pressed: { opacity: 0.6 },
  reactions: { ...text.semibold.sm, color: colors.brandPrimary },
  note: { ...text.regular.sm, color: colors.textLighter },
})
