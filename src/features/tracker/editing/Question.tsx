/*
 * Puts a yes-or-no question before a deletion that the caller supplies as `onDelete`; `save` runs
 * it, and the sheet can't be swiped away while it is busy.
 */
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, type Outcome, QuestionSheet, useOpenSheet } from '@/ui'
import { DeletionIcon } from './deleting'

interface QuestionProps {
  /**
   * The start of the translation keys: title, description, deleteButton and cancelButton have to
   * exist under each of them.
   */
  texts: 'tastara.tracker.deleteNote' | 'tastara.tracker.deleteReaction'
  onDelete: () => Promise<Outcome>
}

/** Asks before a note or a food's reactions go. */
export function Question({ texts, onDelete }: QuestionProps) {
  const { sheet, save } = useOpenSheet(translate('error.SorryHavingTroubleUpdatingTrackerItem'))
  useLanguage()
  return (
    <QuestionSheet
      {...sheet}
      enablePanDownToClose={!sheet.isBusy}
      header={<DeletionIcon />}
      title={translate(`${texts}.title`)}
      titleStyle={aeroTheme.text.regular.lg}
      text={translate(`${texts}.description`)}
      answer={translate(`${texts}.deleteButton`)}
      onAnswer={() => save(onDelete)}
      other={translate(`${texts}.cancelButton`)}
    />
  )
}
