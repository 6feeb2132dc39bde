/*
 * Takes a parent from a list of logs to their deletion in two steps within one component: a sheet
 * with a tick box for each log, skipped when there is exactly one, and a sheet that asks for the
 * final yes. `isChosen` decides which of the two is rendered, and `logs` carries the result of the
 * first into the second. The deletion runs through `save`, and whatever it could not remove goes
 * back into `logs` for another try.
 */
import Clock from 'lucide-react-native/icons/clock'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { englishTime } from '@/common/logging/englishDates'
import { translate, useLanguage } from '@/i18n'
import type { EatenMeal, FoodLog } from '@/model/logs'
import { toggled } from '@/model/toggled'
import { aeroTheme, QuestionSheet, Text, TickBox, useOpenSheet } from '@/ui'
import { DeletionIcon } from './deleting'
import { deleteLogs } from './writes'

/** A day's logs of one food or meal, newest first. */
export type Deletion = { title: string; logs: readonly (FoodLog | EatenMeal)[] }

/** Asks which of a day's logs are meant, when there are several, and then whether they are to go. */
export function DeleteLogs({ babyId, title, logs: asked }: Deletion & { babyId: string }) {
  /** Those that are still there. */
  const [logs, setLogs] = useState(asked)
  // All are ticked at first. The ids are held apart from `logs`, so a row that is unticked stays
  // in the list and can be ticked again.
  const [ticked, setTicked] = useState(() => asked.map(({ id }) => id))
  // A single log leaves nothing to choose, so the question comes at once.
  const [isChosen, setIsChosen] = useState(asked.length === 1)
  const { sheet, save, giveWay } = useOpenSheet(translate('error.SorryHavingTroubleUpdatingTrackerItem'))
  // The first log with a `recipeId` settles the wording for the whole list, and its ingredients
  // are the ones listed in the question.
  const meal = logs.find((log) => 'recipeId' in log)
  useLanguage()

  if (!isChosen) {
    const texts = meal ? 'tastara.tracker.deleteMealLogsBottomSheet' : 'tastara.tracker.deleteFoodLogsBottomSheet'
    // Filtering `logs` instead of mapping `ticked` keeps the order of the list, whatever order the
    // ticks came in: of a, b and c with b unticked, a and c remain.
    const ask = () => {
      setLogs(logs.filter(({ id }) => ticked.includes(id)))
      setIsChosen(true)
    }
    return (
      <QuestionSheet
        {...sheet}
        title={translate(`${texts}.title`)}
        titleStyle={text.semibold.xl}
        text={title}
        answer={translate(`${texts}.deleteButton`)}
        // The question has a button in the same place. Coming in a sheet of its own, it takes no second tap for an answer.
        onAnswer={() => giveWay(ask)}
        isDisabled={ticked.length === 0}
        other={translate(`${texts}.cancelButton`)}
      >
        <View style={styles.logs}>
          {logs.map(({ id, ts }, position) => (
            <Pressable
              key={id}
              accessibilityRole="checkbox"
              aria-checked={ticked.includes(id)}
              onPress={() => setTicked(toggled(ticked, id))}
              style={[styles.log, position > 0 && styles.nextLog]}
            >
              <Clock size={20} color={colors.brandPrimary} />
              <Text text={englishTime(ts)} style={styles.time} />
              <TickBox isChosen={ticked.includes(id)} />
            </Pressable>
          ))}
        </View>
      </QuestionSheet>
    )
  }

  const texts = meal ? 'tastara.tracker.deleteMeal' : 'tastara.tracker.deleteFoodLogBottomSheet'
  const remove = async () => {
    const { outcome, left } = await deleteLogs(babyId, logs)
    // If one of three logs is left, the next press sends only that one. An empty `left` is not
    // stored, so the sheet keeps its logs, and with them the wording and ingredients of a meal.
    if (left.length > 0) setLogs(left)
    return outcome
  }
  return (
    <QuestionSheet
      {...sheet}
      enablePanDownToClose={!sheet.isBusy}
      header={<DeletionIcon />}
      title={translate(`${texts}.title`)}
      titleStyle={meal ? text.regular.lg : text.semibold.xl}
      answer={translate('common.delete')}
      onAnswer={() => save(remove)}
      other={translate('common.cancel')}
    >
      <Text style={styles.question}>
        {translate(`${texts}.descriptionStart`)}
        <Text text={title} style={styles.name} />
        {`${translate(`${texts}.descriptionMiddle`)}\n\n${translate(`${texts}.descriptionEnd`)}`}
      </Text>
      {meal && 'customFoodIds' in meal && meal.customFoodIds.length > 0 && (
        <Text text={meal.customFoodIds.map((food) => `•  ${food.title}`).join('\n')} style={styles.ingredients} />
      )}
    </QuestionSheet>
  )
}

/**
 * `styles` reads `colors` while the module loads, so this line has to stay above it; the component
 * reads both only when it renders.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  logs: { marginTop: 16 },
  log: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  nextLog: { borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  time: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  question: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  name: { ...text.semibold.base, color: colors.brandPrimary },
  ingredients: { ...text.regular.sm, marginTop: 12, color: colors.textLighter },
})
