/*
 * Shows the reactions to one logged food as chips, and lets a parent add, remove, save or delete
 * them. Changes gather in `reactions` and reach the log only through `write`, which both the save
 * button and the confirmed deletion call. The food found by `useFoodsOf` takes precedence over the
 * one passed in, and supplies the title and the allergens for the picker.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { AddRow } from '@/common/logging/AddRow'
import { ReactionChips } from '@/common/logging/ReactionChips'
import { pickReactionsForSheet } from '@/common/reactions'
import { translate, useLanguage } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import type { PickedFood } from '@/model/foods'
import type { FoodLog } from '@/model/logs'
import { alert } from '@/platform'
import { aeroTheme, QuestionSheet, useOpenSheet } from '@/ui'
import { useFoodsOf } from '../shown/foods'
import { DeleteButton } from './deleting'
import { saveReactions } from './writes'

export type LoggedReaction = { log: FoodLog; food: PickedFood }

/** The reactions to a logged food. The sheet gives way to the picker, and comes back with what was chosen there. */
export function EditReactions({ babyId, log, food: known }: LoggedReaction & { babyId: string }) {
  // The sheet may open before the food has a name, and before anybody knows what can be reported of it.
  const food = useFoodsOf(useMemo(() => [log], [log]))(log) ?? known
  // A working copy: chips and picker change this, and `log` stays as it was shown.
  const [reactions, setReactions] = useState(log.reactions)
  const [isDeletion, setIsDeletion] = useState(false)
  const { name, sheet, isSaving, save, giveWay } = useOpenSheet(
    translate('error.SorryHavingTroubleUpdatingTrackerItem'),
  )
  useLanguage()

  // The picker starts from the chips as they are now, unsaved ones included. Without an answer
  // they stay unchanged; an empty list is an answer too, and clears them.
  const pick = async () => {
    const picked = await pickReactionsForSheet({ babyId, food, allergens: allergensToReport(food), reactions })
    if (picked) setReactions(picked)
  }
  // The flag is passed in because the list can't tell the two apart: a parent who removes every
  // chip and presses save also sends []. Then the save button has to show that it is busy, not the
  // delete button. The parameter hides the state of the same name.
  const write = (next: string[], isDeletion = false) => {
    setIsDeletion(isDeletion)
    return save(() => saveReactions(babyId, log, next, { form: name, title: food.title }))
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
          onPress: () => void write([], true),
        },
      ],
    })

  // The height counts 40 for the row that adds and 35 for each pair of chips, with 120 as the
  // least. Up to four reactions need 40 + 70 = 110 and get 120; the fifth starts a third row and
  // makes it 145.
  return (
    <QuestionSheet
      {...sheet}
      enablePanDownToClose={!isSaving}
      title={translate('tastara.tracker.editReaction.title', { foodName: food.title })}
      titleStyle={aeroTheme.text.regular.lg}
      answer={translate('tastara.tracker.editReaction.saveButton')}
      onAnswer={() => write(reactions)}
      isDisabled={isSaving && isDeletion}
      isBusy={isSaving && !isDeletion}
      otherAction={
        <DeleteButton
          text={translate('tastara.tracker.editReaction.deleteButton')}
          isDeleting={isSaving && isDeletion}
          disabled={isSaving}
          onPress={askToDelete}
        />
      }
    >
      {/* The buttons stay in their place while a few reactions come and go: two stand side by side. */}
      <View style={{ gap: 8, minHeight: Math.max(120, 40 + 35 * Math.ceil(reactions.length / 2)) }}>
        <AddRow
          Icon={TriangleAlert}
          tx="tastara.tracker.editReaction.addReactions"
          disabled={isSaving}
          onPress={() => giveWay(pick)}
        />
        <ReactionChips reactions={reactions} onChange={setReactions} disabled={isSaving} />
      </View>
    </QuestionSheet>
  )
}
