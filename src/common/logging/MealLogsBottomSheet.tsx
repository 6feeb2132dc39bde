import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBabyAllergies } from '@/common/babies'
import { pickReactionsForSheet } from '@/common/reactions'
import { dataOf } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { allergensToReport, isMarkedAllergic } from '@/model/allergens'
import { toggled } from '@/model/toggled'
import { alert } from '@/platform'
import { AeroBottomSheet, AeroButton, AeroSkeletonView, aeroTheme, LoadingFailed, Text, useSheetOf } from '@/ui'
import { useSilenced } from '../useSilenced'
import { deleteLogs, type Logged } from './changeLogs'
import { DeleteLogsConfirmationBottomSheet } from './DeleteLogsConfirmationBottomSheet'
import { EditLogBottomSheet } from './EditLogBottomSheet'
import { LogRow } from './LogRow'
import { canCauseReaction, type LoggedSubject } from './subject'
import { useLogsOf } from './useLogsOf'

interface MealLogsBottomSheetProps {
  subject: LoggedSubject
  isOpen: boolean
  onClose: () => void
  onEditSaved: () => void
  onDeleted: (isDone: boolean) => void
}

const words = 'tastara.recipeDetailsScreen.mealLogs'

/** Every time that a food or a meal was eaten, to look at, correct and delete. */
export function MealLogsBottomSheet(props: MealLogsBottomSheetProps) {
  const { subject, isOpen, onClose, onEditSaved, onDeleted } = props
  const { trackerType, foods } = subject
  const [edited, setEdited] = useState<Logged>()
  const [isPicking, setIsPicking] = useState(false)
  /** Nothing unless the parent is choosing several. */
  const [selected, setSelected] = useState<string[]>()
  const [deleting, setDeleting] = useState<readonly string[]>([])
  /** Several meals, before they go. */
  const [questioned, setQuestioned] = useState<readonly Logged[]>()
  const [isSilenced, silence] = useSilenced('deleteMealLog')
  const { sheet } = useSheetOf(isOpen && !isPicking ? subject : undefined)
  useLanguage()

  async function remove(logs: readonly Logged[]) {
    setDeleting(logs.map(({ id }) => id))
    const left = await deleteLogs(selectActiveBabyId(store.getState()), logs)
    setDeleting([])
    if (selected) setSelected(left.length > 0 ? left.map(({ id }) => id) : undefined)
    setQuestioned((asked) => (asked && left.length > 0 ? left : undefined))
    onDeleted(left.length === 0)
  }

  const removeSelected = (logs: readonly Logged[]) => {
    if (trackerType === 'Meal' && !isSilenced) setQuestioned(logs)
    else void remove(logs)
  }

  const askToDelete = (log: Logged) => {
    const text = (key: 'title' | 'message' | 'deleteButton' | 'cancelButton') =>
      translate(`${words}.deleteLog.deleteConfirmation.${key}`)
    alert({
      title: text('title'),
      message: text('message'),
      buttons: [
        { text: text('cancelButton'), style: 'cancel' },
        { text: text('deleteButton'), style: 'destructive', onPress: () => void remove([log]) },
      ],
    })
  }

  const pickReactions = (reactions: string[]) =>
    pickReactionsForSheet({
      food: trackerType === 'Food' ? foods[0] : undefined,
      allergens: [...new Set(foods.flatMap(allergensToReport))],
      reactions,
    })

  return (
    <>
      <AeroBottomSheet
        bottomSheetRef={sheet}
        title={translate(`${words}.mealLogs`, { trackerType })}
        bottomSheetActions={
          <Actions
            subject={subject}
            selected={selected}
            isDeleting={deleting.length > 0}
            onSelect={setSelected}
            onDelete={removeSelected}
          />
        }
        onDismiss={() => {
          if (!isPicking) onClose()
        }}
      >
        <Logs
          subject={subject}
          selected={selected}
          deleting={deleting}
          onPress={(log) => (selected ? setSelected(toggled(selected, log.id)) : setEdited(log))}
          onDelete={askToDelete}
        />
      </AeroBottomSheet>
      <EditLogBottomSheet
        log={edited}
        trackerType={trackerType}
        isPicking={isPicking}
        onPickReactions={canCauseReaction(subject, foods) ? pickReactions : undefined}
        onPickingChange={setIsPicking}
        onSaved={() => {
          setEdited(undefined)
          onClose()
          onEditSaved()
        }}
        onClose={() => setEdited(undefined)}
      />
      <DeleteLogsConfirmationBottomSheet
        logs={questioned}
        isDeleting={deleting.length > 0}
        onConfirmDelete={async (logs, dontShowAgain) => {
          if (dontShowAgain) await silence()
          await remove(logs)
        }}
        onCancel={() => setQuestioned(undefined)}
      />
    </>
  )
}

interface LogsProps {
  subject: LoggedSubject
  selected: readonly string[] | undefined
  deleting: readonly string[]
  onPress: (log: Logged) => void
  onDelete: (log: Logged) => void
}

function Logs({ subject, selected, deleting, onPress, onDelete }: LogsProps) {
  const logs = useLogsOf(subject)
  const reactsTo = dataOf(useBabyAllergies())
  if (logs.state === 'failed') return <LoadingFailed onRetry={logs.retry} />
  if (logs.state === 'loading') return [1, 2, 3].map((row) => <Placeholder key={row} />)
  if (logs.data.length === 0) return <Text tx={`${words}.noLogs`} style={styles.empty} />
  const isMarkedAsAllergic =
    subject.trackerType === 'Food' && subject.foods.some((food) => isMarkedAllergic(food, reactsTo))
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
  subject: LoggedSubject
  selected: readonly string[] | undefined
  isDeleting: boolean
  onSelect: (selected: string[] | undefined) => void
  onDelete: (logs: Logged[]) => void
}

function Actions({ subject, selected, isDeleting, onSelect, onDelete }: ActionsProps) {
  const logs = dataOf(useLogsOf(subject)) ?? []
  if (selected) {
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
