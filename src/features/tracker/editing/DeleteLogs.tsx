import Clock from 'lucide-react-native/icons/clock'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { englishTime } from '@/common/logging/englishDates'
import { QuestionSheet } from '@/common/path'
import { translate } from '@/i18n'
import type { EatenMeal, FoodLog } from '@/model/logs'
import { toggled } from '@/model/toggled'
import { aeroTheme, Text, TickBox, useSheetOf } from '@/ui'
import { DeletionIcon } from './deleting'
import { useWrite } from './useWrite'
import { deleteLogs } from './writes'

/** A day's logs of one food or meal, newest first. */
export type Deletion = { title: string; logs: readonly (FoodLog | EatenMeal)[] }

interface DeleteLogsProps {
  deletion: Deletion | undefined
  onClose: () => void
}

/** Asks which of a day's logs are meant, when there are several, and then whether they are to go. */
export function DeleteLogs({ deletion, onClose }: DeleteLogsProps) {
  const [ticked, setTicked] = useState<string[]>([])
  const [step, setStep] = useState<'choice' | 'chosen' | 'question'>('choice')
  const { running, hasFailed, run, forget } = useWrite()
  useEffect(() => {
    if (!deletion) return
    setTicked(deletion.logs.map(({ id }) => id))
    setStep(deletion.logs.length > 1 ? 'choice' : 'question')
  }, [deletion])

  const needsChoice = step === 'choice' && (deletion?.logs.length ?? 0) > 1
  const choice = useSheetOf(needsChoice ? deletion : undefined)
  const question = useSheetOf(step === 'question' ? deletion : undefined)
  const { title = '', logs = [] } = question.shown ?? choice.shown ?? {}
  const chosen = logs.filter(({ id }) => ticked.includes(id))
  const meal = logs.find((log) => 'recipeId' in log)
  const texts = meal ? 'tastara.tracker.deleteMeal' : 'tastara.tracker.deleteFoodLogBottomSheet'

  const remove = () =>
    run('delete', async () => {
      const left = await deleteLogs(chosen)
      if (left.length > 0) setTicked(left.map(({ id }) => id))
      else onClose()
      return left.length === 0
    })

  return (
    <>
      <QuestionSheet
        sheet={choice.sheet}
        title={translate('tastara.tracker.deleteFoodLogsBottomSheet.title')}
        text={title}
        answer={translate('tastara.tracker.deleteFoodLogsBottomSheet.deleteButton')}
        onAnswer={() => setStep('chosen')}
        isDisabled={ticked.length === 0}
        other={translate('tastara.tracker.deleteFoodLogsBottomSheet.cancelButton')}
        // The question follows when the choice has left.
        onDismiss={() => (step === 'chosen' ? setStep('question') : onClose())}
      >
        {choice.shown?.logs.map(({ id, ts }) => (
          <Pressable
            key={id}
            accessibilityRole="checkbox"
            aria-checked={ticked.includes(id)}
            onPress={() => setTicked(toggled(ticked, id))}
            style={styles.log}
          >
            <Clock size={20} color={colors.brandPrimary} />
            <Text text={englishTime(ts)} style={styles.time} />
            <TickBox isChosen={ticked.includes(id)} />
          </Pressable>
        ))}
      </QuestionSheet>
      <QuestionSheet
        sheet={question.sheet}
        header={<DeletionIcon />}
        title={translate(`${texts}.title`)}
        answer={translate('common.delete')}
        onAnswer={remove}
        isBusy={Boolean(running)}
        failure={hasFailed && translate('error.SorryHavingTroubleUpdatingTrackerItem')}
        other={translate('common.cancel')}
        onDismiss={() => {
          forget()
          onClose()
        }}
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
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  log: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
  },
  time: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  question: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  name: { ...text.semibold.base, color: colors.brandPrimary },
  ingredients: { ...text.regular.sm, marginTop: 12, color: colors.textLighter },
})
