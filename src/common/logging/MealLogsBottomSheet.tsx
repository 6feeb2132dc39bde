/*
 * Lists the logs of a subject in a sheet and runs their correction and deletion.
 * MealLogsBottomSheet owns the state; Logs draws the rows and Actions the buttons below, and both
 * read the same logs through useLogsOf. A press on a row edits it, or toggles it while several are
 * being chosen. Single deletions pass through an alert and several meals through a confirmation
 * sheet unless that is silenced, and all of them end in `remove`. That function alone marks rows
 * as deleting and settles the selection, the question and the message afterwards.
 */
import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { forBaby, useReactionMarks } from '@/common/babies'
import { dataOf } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { toggled } from '@/model/toggled'
import { alert } from '@/platform'
import {
  AeroBottomSheet,
  AeroButton,
  AeroSkeletonView,
  aeroTheme,
  CustomToast,
  LoadingFailed,
  openSheet,
  Text,
  useOpenSheet,
} from '@/ui'
import { useSilenced } from '../useSilenced'
import { deleteLogs, type Logged } from './changeLogs'
import { DeleteLogsConfirmationBottomSheet } from './DeleteLogsConfirmationBottomSheet'
import { EditLogBottomSheet } from './EditLogBottomSheet'
import { LogRow } from './LogRow'
import type { LoggedSubject } from './subject'
import { useLogsOf } from './useLogsOf'

const words = 'tastara.recipeDetailsScreen.mealLogs'

interface MealLogsBottomSheetProps {
  babyId: string
  subject: LoggedSubject
  /** Opens it again. */
  reopen: () => void
}

/** Every time that a food or a meal was eaten, to look at, correct and delete. `useLogging` opens it. */
export function MealLogsBottomSheet({ babyId, subject, reopen }: MealLogsBottomSheetProps) {
  const { trackerType } = subject
  /** Nothing unless the parent is choosing several. */
  const [selected, setSelected] = useState<string[]>()
  // Ids under deletion. Those rows show it, and a length above 0 also locks the swipes and holds
  // the sheet.
  const [deleting, setDeleting] = useState<readonly string[]>([])
  /** Several meals, before they go. */
  const [questioned, setQuestioned] = useState<readonly Logged[]>()
  // Shown inside the confirmation sheet; failures outside it go to a toast.
  const [failure, setFailure] = useState<string>()
  const [isSilenced, silence] = useSilenced('deleteMealLog')
  const { sheet, close } = useOpenSheet()
  useLanguage()

  // Marks the rows, clears the last failure and waits for the outcome, which is true on success, a
  // string when there is a message to show, and otherwise a plain failure. Both sheets stay in
  // step because selection and question are cut down to the same `left`.
  async function remove(logs: readonly Logged[]) {
    setDeleting(logs.map(({ id }) => id))
    setFailure(undefined)
    const { outcome, left } = await deleteLogs(babyId, logs)
    setDeleting([])
    const isDone = outcome === true
    // Success leaves the selecting mode. After a failure the logs in `left` stay ticked for
    // another try: with a, b and c chosen and only c left, the selection becomes [c].
    if (selected) setSelected(isDone ? undefined : left.map(({ id }) => id))
    // The updater form looks at the current question, so one that was cancelled in the meantime
    // isn't brought back by a failure.
    setQuestioned((asked) => (asked && !isDone ? left : undefined))
    const result = `tastara.recipeDetailsScreen.logRecipe.${isDone ? 'deleteSuccess' : 'deleteError'}` as const
    // A string outcome is shown as it is; the generic text stands in for the rest.
    const message = typeof outcome === 'string' ? outcome : translate(result, { trackerType })
    // `questioned` is the value from the render in which the deletion began, so it tells whether
    // the confirmation sheet started it, even though the state has just been set anew.
    if (questioned && !isDone) setFailure(message)
    else CustomToast.show({ type: isDone ? 'success' : 'error', message })
  }

  // Only meals are questioned here; foods, and meals once the question is silenced, are deleted at
  // once.
  const removeSelected = (logs: readonly Logged[]) => {
    if (trackerType === 'Meal' && !isSilenced) setQuestioned(logs)
    else void remove(logs)
  }

  // Asks every time, for foods and meals alike, since `isSilenced` isn't consulted. It can't be
  // dismissed without choosing a button.
  const askToDelete = (log: Logged) => {
    const text = (key: 'title' | 'message' | 'deleteButton' | 'cancelButton') =>
      translate(`${words}.deleteLog.deleteConfirmation.${key}`)
    alert({
      title: text('title'),
      message: text('message'),
      cancelable: false,
      buttons: [
        { text: text('deleteButton'), style: 'destructive', onPress: () => void remove([log]) },
        { text: text('cancelButton'), style: 'cancel' },
      ],
    })
  }

  // The correction opens as a sheet of its own, keyed by the log's id. This sheet closes only once
  // the correction is saved, and the toast then offers to reopen it.
  const edit = (log: Logged) => {
    const onSaved = () => {
      close()
      const text = (key: 'saveSuccess' | 'saveSuccessAction') => translate(`${words}.editLog.${key}`)
      const action = { text: text('saveSuccessAction'), onPress: forBaby(babyId, reopen) }
      CustomToast.show({ message: text('saveSuccess'), action })
    }
    openSheet(
      `correction ${log.id}`,
      <EditLogBottomSheet babyId={babyId} subject={subject} log={log} onSaved={onSaved} />,
    )
  }

  return (
    <>
      <AeroBottomSheet
        bottomSheetRef={sheet.sheet}
        title={translate(`${words}.mealLogs`, { trackerType })}
        bodyLimit={600}
        isHeld={deleting.length > 0}
        bottomSheetActions={
          <Actions
            babyId={babyId}
            subject={subject}
            selected={selected}
            isDeleting={deleting.length > 0}
            onSelect={setSelected}
            onDelete={removeSelected}
          />
        }
        onDismiss={sheet.onDismiss}
      >
        <Logs
          babyId={babyId}
          subject={subject}
          selected={selected}
          deleting={deleting}
          onPress={(log) => (selected ? setSelected(toggled(selected, log.id)) : edit(log))}
          onDelete={askToDelete}
        />
      </AeroBottomSheet>
      <DeleteLogsConfirmationBottomSheet
        logs={questioned}
        isDeleting={deleting.length > 0}
        failure={failure}
        onConfirmDelete={async (logs, dontShowAgain) => {
          // Stored before the deletion starts, so the wish not to be asked again holds even if the
          // deletion fails.
          if (dontShowAgain) await silence()
          await remove(logs)
        }}
        onCancel={() => {
          // Both go together, or an old failure would greet the next question.
          setQuestioned(undefined)
          setFailure(undefined)
        }}
      />
    </>
  )
}

interface LogsProps {
  babyId: string
  subject: LoggedSubject
  selected: readonly string[] | undefined
  deleting: readonly string[]
  onPress: (log: Logged) => void
  onDelete: (log: Logged) => void
}

function Logs({ babyId, subject, selected, deleting, onPress, onDelete }: LogsProps) {
  const logs = useLogsOf(babyId, subject)
  const { markOfFood } = useReactionMarks()
  if (logs.state === 'failed') return <LoadingFailed onRetry={logs.retry} />
  if (logs.state === 'loading') return [1, 2, 3].map((row) => <Placeholder key={row} />)
  if (logs.data.length === 0) return <Text tx={`${words}.noLogs`} style={styles.empty} />
  // Depends on the foods of the subject and not on the single log, so all rows share one answer.
  // For a meal it is false, even if one of its foods is marked.
  const isMarkedAsAllergic =
    subject.trackerType === 'Food' && subject.foods.some((food) => markOfFood(food) === 'babyAllergic')
  // `selected?.includes` gives undefined outside the selecting mode, and LogRow relies on that to
  // tell the modes apart.
  return logs.data.map((log) => (
    <LogRow
      key={log.id}
      log={log}
      isMarkedAsAllergic={isMarkedAsAllergic}
      isSelected={selected?.includes(log.id)}
      isDeleting={deleting.includes(log.id)}
      isLocked={deleting.length > 0}
      onPress={() => onPress(log)}
      onDelete={() => onDelete(log)}
    />
  ))
}

interface ActionsProps {
  babyId: string
  subject: LoggedSubject
  selected: readonly string[] | undefined
  isDeleting: boolean
  onSelect: (selected: string[] | undefined) => void
  onDelete: (logs: Logged[]) => void
}

function Actions({ babyId, subject, selected, isDeleting, onSelect, onDelete }: ActionsProps) {
  // Until there is data this is an empty list, so no button to select appears yet.
  const logs = dataOf(useLogsOf(babyId, subject)) ?? []
  // An empty array is truthy: it means selecting with nothing ticked, whereas undefined means not
  // selecting.
  if (selected) {
    // Turns ids back into logs. An id whose log has gone from the list drops out, and the delete
    // button goes by what remains.
    const chosen = logs.filter(({ id }) => selected.includes(id))
    return (
      <>
        <AeroButton
          leftIcon={<Trash size={18} color={chosen.length > 0 ? '#FFFFFF' : colors.textDisabled} />}
          text={translate(`${words}.deleteLog.deleteSelectionCta`)}
          disabled={chosen.length === 0}
          loading={isDeleting}
          onPress={() => onDelete(chosen)}
        />
        <AeroButton variant="tertiary" text="Cancel" disabled={isDeleting} onPress={() => onSelect(undefined)} />
      </>
    )
  }
  if (logs.length === 0) return null
  const label =
    subject.trackerType === 'Food' ? 'tastara.foodDetailsScreen.foodLogs.selectLogs' : (`${words}.selectLogs` as const)
  // Enters the selecting mode with nothing ticked; undefined would leave it.
  return <AeroButton variant="secondary" text={translate(label)} disabled={isDeleting} onPress={() => onSelect([])} />
}

const { colors, text } = aeroTheme

const Placeholder = () => (
  <View style={styles.placeholder}>
    <AeroSkeletonView width={80} height={20} borderRadius={8} backgroundColor={colors.backgroundTertiary} />
    <AeroSkeletonView width={200} height={16} borderRadius={8} backgroundColor={colors.backgroundTertiary} />
  </View>
)

const styles = StyleSheet.create({
  empty: { ...text.regular.base, paddingVertical: 24, textAlign: 'center', color: colors.textLighter },
  placeholder: { gap: 8, paddingVertical: 12 },
})
