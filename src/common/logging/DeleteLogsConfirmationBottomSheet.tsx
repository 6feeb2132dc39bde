/*
 * Lists the meals about to be deleted and asks for confirmation. The parent owns the flow: it
 * opens the sheet by passing `logs`, does the deleting, and reports progress and failure back
 * through props. The sheet's own state is the tick for not being asked again, which is handed over
 * along with the confirmed meals.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme, QuestionSheet, Text, Toggle, useSheetOf } from '@/ui'
import type { Logged } from './changeLogs'
import { englishDay } from './englishDates'

interface DeleteLogsConfirmationBottomSheetProps {
  /** Open while there are some. */
  logs: readonly Logged[] | undefined
  /**
   * Shown as the busy state of the sheet's answer while the parent deletes.
   */
  isDeleting: boolean
  /** What went wrong with the last try. */
  failure: string | undefined
  onConfirmDelete: (logs: readonly Logged[], dontShowAgain: boolean) => void
  /**
   * Dismissing only calls this. The sheet is open for as long as `logs` holds something, so the
   * parent has to clear them.
   */
  onCancel: () => void
}

/**
 * The common start of the translation keys used below.
 */
const words = 'tastara.recipeDetailsScreen.mealLogs.deleteLog'

/** Asks before several meals go, as long as the parent wants to be asked. */
export function DeleteLogsConfirmationBottomSheet(props: DeleteLogsConfirmationBottomSheetProps) {
  const { isDeleting, failure, onConfirmDelete, onCancel } = props
  // `shown` can be undefined, and the default spares the list and the answer a check. Both read
  // `shown` and not `props.logs`, so the meals confirmed are exactly the ones listed.
  const { sheet, shown = [] } = useSheetOf(props.logs)
  // Stays a local choice until the answer is given; ticking it and then cancelling has no effect.
  const [dontShowAgain, setDontShowAgain] = useState(false)
  return (
    <QuestionSheet
      sheet={sheet}
      title={translate(`${words}.title`)}
      text={translate(`${words}.description`)}
      answer={translate(`${words}.acceptCta`)}
      onAnswer={() => onConfirmDelete(shown, dontShowAgain)}
      isBusy={isDeleting}
      failure={failure}
      other={translate(`${words}.cancelCta`)}
      onDismiss={() => {
        // The sheet closes when `logs` empties, which doesn't unmount this component. Without the
        // reset, a tick from a cancelled question would still be set in the next one.
        setDontShowAgain(false)
        onCancel()
      }}
    >
      <View style={styles.logs}>
        {shown.map((log) => (
          <View key={log.id}>
            <Text text={englishDay(log.calendarKey)} style={styles.day} />
            {'customFoodIds' in log && log.customFoodIds.length > 0 && (
              <Text text={log.customFoodIds.map(({ title }) => `• ${title}`).join('\n')} style={styles.food} />
            )}
          </View>
        ))}
      </View>
      <Toggle
        label={translate(`${words}.dontShowAgain`)}
        value={dontShowAgain}
        onValueChange={setDontShowAgain}
        containerStyle={styles.toggle}
      />
    </QuestionSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  logs: { gap: 12, paddingTop: 16 },
  day: { ...text.semibold.base, color: colors.brandPrimary },
  food: { ...text.regular.sm, color: colors.textLighter },
  toggle: { marginTop: 20, alignSelf: 'center' },
})
