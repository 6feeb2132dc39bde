/*
 * Finds one log in the history by its id, then lets the parent correct or delete it. The log is
 * held as it was first found, and the form compares against that copy, so only what was changed is
 * sent. Corrections go through the outbox, deletions go out directly, and each has its own saving
 * state. The page is left only after one of them has succeeded.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { deleteLogs } from '@/common/logging/changeLogs'
import { useFoodHistory } from '@/common/logging/foodHistory'
import { dropFromOutbox, sendFromOutbox } from '@/common/logging/outbox'
import { whetherSaved } from '@/common/whetherSaved'
import { navigate, Routes, useParams, usePlace } from '@/core/navigation'
import { translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import type { FoodLog } from '@/model/logs'
import { alert } from '@/platform'
import { AeroButton, ErrorHandler, FullScreenLoadingIndicator, LoadingFailed, Text, useHeader, useSave } from '@/ui'
import { FoodLogFields } from './FoodLogFields'
import { Footer } from './Footer'
import { LogPage } from './LogPage'
import { writeMarks } from './marks'
import { trackAnalytics } from './reports'
import { useBabyOfPage } from './useBabyOfPage'
import { useFoodToLog } from './useFoodToLog'
import { useLogForm } from './useLogForm'

/** Sets one log of a food right, or deletes it. */
export function TrackFoodUpdateScreen() {
  const { logId, ...opened } = useParams(Routes.trackFoodUpdate)
  const food = useFoodToLog(opened)
  const history = useFoodHistory()
  // Undefined both while the history is not known and when it has no such log; the returns below
  // tell the two apart by the state.
  const found = history.state === 'known' ? history.data(food).find(({ id }) => id === logId) : undefined
  // As the parent first saw it: what the other one changes meanwhile stays when this one saves.
  const [log, setLog] = useState<FoodLog>()
  // Setting state while rendering makes React render again at once. The check for an existing log
  // ends that after one round, and also keeps later versions from replacing the first.
  if (!log && found) setLog(found)
  useHeader({ titleTx: 'pageTitle.updateFoodLog', leftIcon: 'back' })

  // Comes before the state of the history is looked at, so a reload that fails, or a log that
  // disappears, doesn't take the form away from under the parent's typing.
  if (log) return <Correction food={food} log={log} />
  if (history.state === 'failed') return <LoadingFailed onRetry={history.retry} />
  return (
    <View style={styles.middle}>
      {history.state === 'loading' ? <FullScreenLoadingIndicator /> : <Text tx="common.notTrackedItem" />}
    </View>
  )
}

function Correction({ food, log }: { food: PickedFood; log: FoodLog }) {
  const babyId = useBabyOfPage()
  const { leave } = usePlace()
  const form = useLogForm({
    name: log.id,
    babyId,
    food,
    stored: log,
    refusal: translate('error.SorryHavingTroubleUpdatingTrackerItem'),
    // Opens this same page again with the food and the log's id, which is all it needs to find the
    // log.
    comeBack: () => navigate(Routes.food, { screen: Routes.trackFoodUpdate, params: { ...food, logId: log.id } }),
  })
  const { told, marks, values, isSaving, failure } = form

  const update = async () => {
    const { calendarKey, reactions, note, isForLater } = told
    // Holds only fields that were touched, since a key that is present would be sent. A note of
    // blanks becomes an empty one, which clears it. The mark for later is left out when it equals
    // the stored one: switched on and off again, it is no change.
    const changes = {
      ...(calendarKey !== undefined && { calendarKey }),
      ...(reactions !== undefined && { reactions }),
      ...(note !== undefined && { note: note.trim() ? note : '' }),
      ...(isForLater !== undefined && isForLater !== log.tryAgain && { tryAgain: isForLater }),
    }
    const send = async () => {
      // Without changes there is no request, yet it counts as saved, so the button still leads on
      // to the marks and off the page.
      if (Object.keys(changes).length === 0) return true
      // The log's id names the entry in the outbox; the deletion below uses the same name to drop
      // it.
      const typed = { form: log.id, title: food.title }
      const answer = await sendFromOutbox('changeFoodLog', { babyId, seen: log, changes }, typed)
      // Reported without an alert, because the footer already shows the failure of the form.
      if (answer.error) ErrorHandler({ error: answer.error, hideAlert: true })
      return whetherSaved(answer)
    }
    if (!(await form.save(send))) return
    // Looks at what was touched and not at what was sent: a mark for later that equals the stored
    // one is in told but not in changes.
    if (Object.keys(told).length > 0) trackAnalytics(food, values)
    // Not waited for, so the page closes without knowing how the marks fared.
    void writeMarks(babyId, food, told, marks)
    leave()
  }

  // Separate from the form's saving, so that the spinner shows on the button that was pressed
  // while the other one is disabled.
  const deletion = useSave(translate('error.troubleDeletingTrackerItem'))
  const remove = async () => {
    if (!(await deletion.save(async () => (await deleteLogs(babyId, [log])).outcome))) return
    // Only after the deletion has succeeded: a correction still waiting in the outbox belongs to a
    // log that is gone, whereas after a failure it is still needed.
    dropFromOutbox(log.id)
    leave()
  }
  // Nothing is deleted until the parent confirms; cancelling has no handler and leaves the form as
  // it was.
  const askToDelete = () =>
    alert({
      title: translate('tracker.deleteEntryTitle'),
      message: translate('tracker.deleteEntryDesc'),
      buttons: [
        { text: translate('common.cancel'), style: 'cancel' },
        { text: translate('common.confirm'), onPress: remove },
      ],
    })

  return (
    <LogPage
      titleTx="pageTitle.updateFoodLog"
      form={form}
      footer={
        <Footer failure={failure || deletion.failure}>
          <View style={styles.buttons}>
            <AeroButton
              variant="secondary"
              text={translate('common.delete')}
              disabled={isSaving}
              loading={deletion.isSaving}
              onPress={askToDelete}
              containerStyle={styles.button}
            />
            <AeroButton
              text={translate('common.update')}
              disabled={deletion.isSaving}
              loading={isSaving}
              onPress={update}
              containerStyle={styles.button}
            />
          </View>
        </Footer>
      }
    >
      <FoodLogFields form={form} />
    </LogPage>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 12 },
})
