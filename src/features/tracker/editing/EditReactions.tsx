import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { AddRow } from '@/common/logging/AddRow'
import { ReactionChips } from '@/common/logging/ReactionChips'
import { QuestionSheet } from '@/common/path'
import { pickReactionsForSheet } from '@/common/reactions'
import { translate } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import type { PickedFood } from '@/model/foods'
import type { FoodLog } from '@/model/logs'
import { alert } from '@/platform'
import { useSheetOf } from '@/ui'
import { DeleteButton } from './deleting'
import { useWrite } from './useWrite'
import { saveReactions } from './writes'

export type LoggedReaction = { log: FoodLog; food: PickedFood }

interface EditReactionsProps {
  reaction: LoggedReaction | undefined
  onClose: () => void
}

/** The reactions to a logged food. The sheet gives way to the picker, and comes back with what was chosen there. */
export function EditReactions({ reaction, onClose }: EditReactionsProps) {
  const [reactions, setReactions] = useState<string[]>([])
  const [isPicking, setIsPicking] = useState(false)
  const { sheet, shown } = useSheetOf(isPicking ? undefined : reaction)
  const { running, hasFailed, run, forget } = useWrite()
  useEffect(() => {
    if (reaction) setReactions(reaction.log.reactions)
  }, [reaction])

  const pick = async ({ food, log }: LoggedReaction) => {
    const picked = await pickReactionsForSheet({ food, allergens: allergensToReport(food), reactions })
    setReactions(picked ?? log.reactions)
    setIsPicking(false)
  }
  const save = async (name: 'save' | 'delete', next: string[]) => {
    if (reaction && (await run(name, () => saveReactions(reaction.log.id, next)))) onClose()
  }
  const askToDelete = () =>
    alert({
      title: translate('tastara.tracker.editReaction.deleteConfirmTitle'),
      message: translate('tastara.tracker.editReaction.deleteConfirmMessage'),
      buttons: [
        { text: translate('tastara.tracker.editReaction.cancelButton'), style: 'cancel' },
        {
          text: translate('tastara.tracker.editReaction.deleteButton'),
          style: 'destructive',
          onPress: () => void save('delete', []),
        },
      ],
    })

  return (
    <QuestionSheet
      sheet={sheet}
      title={translate('tastara.tracker.editReaction.title', { foodName: shown?.food.title ?? '' })}
      answer={translate('tastara.tracker.editReaction.saveButton')}
      onAnswer={() => void save('save', reactions)}
      isDisabled={running === 'delete'}
      isBusy={running === 'save'}
      failure={hasFailed && translate('error.SorryHavingTroubleUpdatingTrackerItem')}
      otherAction={
        <DeleteButton
          text={translate('tastara.tracker.editReaction.deleteButton')}
          isDeleting={running === 'delete'}
          disabled={Boolean(running)}
          onPress={askToDelete}
        />
      }
      onDismiss={() => {
        forget()
        if (isPicking && reaction) void pick(reaction)
        else onClose()
      }}
    >
      <View style={{ gap: 8 }}>
        <AddRow
          Icon={TriangleAlert}
          tx="tastara.tracker.editReaction.addReactions"
          disabled={Boolean(running)}
          onPress={() => setIsPicking(true)}
        />
        <ReactionChips reactions={reactions} onChange={setReactions} disabled={Boolean(running)} />
      </View>
    </QuestionSheet>
  )
}
