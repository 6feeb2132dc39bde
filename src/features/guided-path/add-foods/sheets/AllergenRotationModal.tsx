/*
 * Asks whether allergens already known go on being served, and hands the answer to the caller. The
 * caller holds the ref, so it decides when the sheet opens. Each button closes the sheet and then
 * runs its own callback, and no dismiss handler is passed, so closing it without a button tells
 * the caller nothing.
 */
import type { RefObject } from 'react'
import { AllergenPictures } from '@/common/path'
import { translate, useLanguage } from '@/i18n'
import type { SheetHandle } from '@/ui'
import { QuestionSheet } from '@/ui'

interface AllergenRotationModalProps {
  sheet: RefObject<SheetHandle | null>
  allergensToSuggestRotation: readonly string[]
  onInclude: () => void
  onLeaveOut: () => void
}

/** Offers to go on serving the allergens that the baby knows. */
export function AllergenRotationModal(props: AllergenRotationModalProps) {
  const { sheet, allergensToSuggestRotation, onInclude, onLeaveOut } = props
  // Builds a press handler, so nothing runs while rendering. A ref that is still null skips the
  // closing but not the callback.
  const closeAnd = (next: () => void) => () => {
    sheet.current?.dismiss()
    next()
  }
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      header={<AllergenPictures allergens={allergensToSuggestRotation} mark="known" gap={48} />}
      title={translate('tastara.addFoods.allergenRotation.title')}
      text={translate('tastara.addFoods.allergenRotation.description')}
      answer={translate('tastara.addFoods.allergenRotation.action1')}
      onAnswer={closeAnd(onInclude)}
      other={translate('tastara.addFoods.allergenRotation.action2')}
      onOther={closeAnd(onLeaveOut)}
    />
  )
}
