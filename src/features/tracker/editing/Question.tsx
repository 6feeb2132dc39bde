import { QuestionSheet } from '@/common/path'
import { translate } from '@/i18n'
import { useSheetOf } from '@/ui'
import { DeletionIcon } from './deleting'
import { useWrite } from './useWrite'

interface QuestionProps<Subject> {
  subject: Subject | undefined
  texts: 'tastara.tracker.deleteNote' | 'tastara.tracker.deleteReaction'
  onDelete: (subject: Subject) => Promise<boolean>
  onClose: () => void
}

/** Asks before a note or a food's reactions go. */
export function Question<Subject>({ subject, texts, onDelete, onClose }: QuestionProps<Subject>) {
  const { sheet } = useSheetOf(subject)
  const { running, hasFailed, run, forget } = useWrite()
  return (
    <QuestionSheet
      sheet={sheet}
      header={<DeletionIcon />}
      title={translate(`${texts}.title`)}
      text={translate(`${texts}.description`)}
      answer={translate(`${texts}.deleteButton`)}
      onAnswer={async () => {
        if (subject && (await run('delete', () => onDelete(subject)))) onClose()
      }}
      isBusy={Boolean(running)}
      failure={hasFailed && translate('error.SorryHavingTroubleUpdatingTrackerItem')}
      other={translate(`${texts}.cancelButton`)}
      onDismiss={() => {
        forget()
        onClose()
      }}
    />
  )
}
