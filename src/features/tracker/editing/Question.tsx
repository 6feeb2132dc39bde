import { translate } from '@/i18n'
import { AeroButton, aeroTheme, Text } from '@/ui'
import { TaskSheet } from './TaskSheet'
import { useWrite } from './useWrite'

interface QuestionProps {
  isOpen: boolean
  texts: 'tastara.tracker.deleteNote' | 'tastara.tracker.deleteReaction'
  onDelete: () => Promise<boolean>
  onClose: () => void
}

/** Asks before a note or a food's reactions go. */
export function Question({ isOpen, texts, onDelete, onClose }: QuestionProps) {
  const { running, hasFailed, run } = useWrite(isOpen)
  return (
    <TaskSheet
      isOpen={isOpen}
      title={translate(`${texts}.title`)}
      isDeletion
      isBusy={Boolean(running)}
      failure={hasFailed ? translate('error.SorryHavingTroubleUpdatingTrackerItem') : undefined}
      confirm={translate(`${texts}.deleteButton`)}
      onConfirm={async () => {
        if (await run('delete', onDelete)) onClose()
      }}
      further={
        <AeroButton
          variant="tertiary"
          text={translate(`${texts}.cancelButton`)}
          disabled={Boolean(running)}
          onPress={onClose}
        />
      }
      onDismiss={onClose}
    >
      <Text tx={`${texts}.description`} style={style} />
    </TaskSheet>
  )
}

const style = { ...aeroTheme.text.regular.base, textAlign: 'center', color: aeroTheme.colors.textLighter } as const
