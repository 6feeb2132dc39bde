/*
 * Lists a baby's allergens with their states and runs the retry of one that caused a reaction. The
 * rows need both the baby's record and the known reactions. Pressing retry on a row remembers the
 * allergen and opens the disclaimer sheet, and confirming there clears the allergen for a new
 * introduction. Reactions that turn up in the meantime have to be confirmed as well.
 */
import { useState } from 'react'
import { clearAllergens, tellObjection, wordsOf } from '@/common/path'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { useKnownReactions, useSeenReactions } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { known, together, useGetBabyQuery } from '@/core/rest'
import { selectIsBusy, setIsBusy, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { type NamedReaction, notAmong, reactionsTo } from '@/model/allergens'
import { CollapsibleProfileItem, ErrorHandler, LoadingFailed, useBottomSheetModalRef } from '@/ui'
import { AllergenRow } from './AllergenRow'
import { rowsOf } from './rows'
import { TryAgainAllergenDisclaimer } from './TryAgainAllergenDisclaimer'

/** Long enough to see that something has happened. */
const AFTER_RETRY = 1000

interface AllergensStateListProps {
  babyId: string
  /** The page holds something that isn't saved yet, so a retry doesn't leave it. */
  isUnsaved: boolean
}

/** How far each allergen has been introduced to a baby, and the way back to one that it is allergic to. */
export const AllergensStateList = ({ babyId, isUnsaved }: AllergensStateListProps) => {
  const dispatch = useAppDispatch()
  // The record is fetched again on mount even if it is cached, since the states may have changed
  // elsewhere.
  const needed = together({
    baby: known(useGetBabyQuery(babyId, { refetchOnMountOrArgChange: true })),
    reactions: useKnownReactions(babyId),
  })
  const isBusy = useAppSelector(selectIsBusy)
  const reactions = useSeenReactions(babyId)
  const [allergen, setAllergen] = useState('')
  /** The reactions that there were when the parent was first asked, and those that they have confirmed since. */
  const [seen, setSeen] = useState<readonly NamedReaction[]>([])
  // Reactions to the chosen allergen that the parent hasn't confirmed. If `seen` holds one and a
  // second comes in while the sheet is open, this holds the second, and the sheet warns. Ticking
  // adds it to `seen`, which empties this list and ends the warning.
  const newReactions = reactionsTo([allergen], notAmong(seen, reactions))
  const sheet = useBottomSheetModalRef()
  useLanguage()

  const retry = async () => {
    // Set before the request, so the checkbox and button in the sheet are disabled while it runs.
    dispatch(setIsBusy(true))
    sheet.current?.dismiss()
    const cleared = await clearAllergens(babyId, [allergen], 'resumed', seen)
    // An object is an objection to the retry: the parent is told at once and stays on the page.
    if (typeof cleared === 'object') {
      dispatch(setIsBusy(false))
      return tellObjection(cleared)
    }
    if (cleared === 'refused') {
      const error = new Error('The introduction could not be resumed')
      ErrorHandler({ text1: translate('error.HavingTroubleRetrievingAllergens'), error })
    }
    setTimeout(() => {
      dispatch(setIsBusy(false))
      if (!isUnsaved) navigate(Routes.home)
    }, AFTER_RETRY)
  }

  return (
    <>
      <CollapsibleProfileItem
        title={translate('babyUpdateScreen.questionsAllergens.title')}
        disabled={needed.state === 'loading'}
      >
        {needed.state === 'failed' && <LoadingFailed onRetry={needed.retry} />}
        {needed.state === 'known' &&
          rowsOf(needed.data.baby, needed.data.reactions).map((row) => (
            <AllergenRow
              key={row.id}
              {...row}
              onDecide={(open) => askAboutReactions(babyId, open)}
              onRetry={() => {
                setAllergen(row.id)
                // `allergen` is still the value from this render, so the snapshot is taken at the
                // first press only. Later presses keep it, and what has been reported since then
                // counts as new.
                if (!allergen) setSeen(reactions)
                sheet.current?.present()
              }}
            />
          ))}
      </CollapsibleProfileItem>
      <TryAgainAllergenDisclaimer
        ref={sheet}
        warning={newReactions.length > 0 && wordsOf({ status: 'reactedAgain', allergens: [allergen] })}
        onTick={() => setSeen([...seen, ...newReactions])}
        onRetry={retry}
        disabled={isBusy}
      />
    </>
  )
}
