import Clock from 'lucide-react-native/icons/clock'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import type { EatenMeal, FoodLog } from '@/model/logs'
import { toggled } from '@/model/toggled'
import { AeroButton, aeroTheme, Text, TickBox, useLast } from '@/ui'
import { englishTime } from '../englishDates'
import { TaskSheet } from './TaskSheet'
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
  const write = useWrite(Boolean(deletion))
  const { title, logs } = useLast(deletion) ?? { title: '', logs: [] }
  const chosen = logs.filter(({ id }) => ticked.includes(id))
  const meal = chosen.find((log) => 'recipeId' in log)
  const texts = meal ? 'tastara.tracker.deleteMeal' : 'tastara.tracker.deleteFoodLogBottomSheet'

  useEffect(() => {
    if (!deletion) return
    setTicked(deletion.logs.map(({ id }) => id))
    setStep(deletion.logs.length > 1 ? 'choice' : 'question')
  }, [deletion])

  const remove = () =>
    write.run('delete', async () => {
      const left = await deleteLogs(chosen)
      if (left.length > 0) setTicked(left.map(({ id }) => id))
      else onClose()
      return left.length === 0
    })

  return (
    <>
      <TaskSheet
        isOpen={Boolean(deletion) && step === 'choice' && logs.length > 1}
        title={translate('tastara.tracker.deleteFoodLogsBottomSheet.title')}
        isBusy={false}
        confirm={translate('tastara.tracker.deleteFoodLogsBottomSheet.deleteButton')}
        canConfirm={chosen.length > 0}
        onConfirm={() => setStep('chosen')}
        further={
          <AeroButton
            variant="tertiary"
            text={translate('tastara.tracker.deleteFoodLogsBottomSheet.cancelButton')}
            onPress={onClose}
          />
        }
        onDismiss={onClose}
        onClosed={() => step === 'chosen' && setStep('question')}
      >
        <Text text={title} style={styles.subtitle} />
        {logs.map(({ id, ts }) => (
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
      </TaskSheet>
      <TaskSheet
        isOpen={Boolean(deletion) && step === 'question'}
        title={translate(`${texts}.title`)}
        isDeletion
        isBusy={Boolean(write.running)}
        failure={write.hasFailed ? translate('error.SorryHavingTroubleUpdatingTrackerItem') : undefined}
        confirm={translate('common.delete')}
        onConfirm={remove}
        further={
          <AeroButton
            variant="tertiary"
            text={translate('common.cancel')}
            disabled={Boolean(write.running)}
            onPress={onClose}
          />
        }
        onDismiss={onClose}
      >
        <Text style={styles.question}>
          {translate(`${texts}.descriptionStart`)}
          <Text text={title} style={styles.name} />
          {`${translate(`${texts}.descriptionMiddle`)}\n\n${translate(`${texts}.descriptionEnd`)}`}
        </Text>
        {meal && 'customFoodIds' in meal && meal.customFoodIds.length > 0 && (
          <Text text={meal.customFoodIds.map((food) => `•  ${food.title}`).join('\n')} style={styles.ingredients} />
        )}
      </TaskSheet>
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  subtitle: { ...text.regular.base, marginBottom: 8, textAlign: 'center', color: colors.textLighter },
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
