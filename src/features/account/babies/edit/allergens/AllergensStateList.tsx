import { useState } from 'react'
import { clearAllergens, tellObjection } from '@/common/path'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { useKnownReactions, useSeenReactions } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { known, together, useGetBabyQuery } from '@/core/rest'
import { selectIsBusy, setIsBusy, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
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
  const needed = together({
    baby: known(useGetBabyQuery(babyId, { refetchOnMountOrArgChange: true })),
    reactions: useKnownReactions(babyId),
  })
  const isBusy = useAppSelector(selectIsBusy)
  const seen = useSeenReactions(babyId)
  /** With the reactions that there were when the parent was asked. */
  const [selected, setSelected] = useState({ allergen: '', seen })
  const sheet = useBottomSheetModalRef()
  useLanguage()

  const retry = async (allergen: string) => {
    dispatch(setIsBusy(true))
    sheet.current?.dismiss()
    const cleared = await clearAllergens(babyId, [allergen], 'resumed', selected.seen)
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
                setSelected({ allergen: row.id, seen })
                sheet.current?.present()
              }}
            />
          ))}
      </CollapsibleProfileItem>
      <TryAgainAllergenDisclaimer ref={sheet} allergen={selected.allergen} onRetry={retry} disabled={isBusy} />
    </>
  )
}
