/*
 * Draws the two buttons under the shopping list while lines are picked for deletion. It holds no
 * state: the count, the progress and both answers come from the tab that shows it. With a count of
 * 0 the delete button is disabled and gets no red background, and while the deletion runs the
 * parent can't cancel.
 */
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme } from '@/ui'
import { BottomPanel } from '../BottomPanel'

interface DeletePanelProps {
  count: number
  isDeleting: boolean
  onDelete: () => void
  onCancel: () => void
}

export function DeletePanel({ count, isDeleting, onDelete, onCancel }: DeletePanelProps) {
  useLanguage()
  return (
    <BottomPanel>
      <AeroButton
        text={translate('tastara.shoppingListTab.deleteButton', { count })}
        disabled={count === 0}
        loading={isDeleting}
        onPress={onDelete}
        containerStyle={count > 0 && { backgroundColor: aeroTheme.colors.errorPrimary }}
      />
      <AeroButton
        variant="tertiary"
        text={translate('tastara.shoppingListTab.deleteItemConfirmation.cancelButton')}
        disabled={isDeleting}
        onPress={onCancel}
      />
    </BottomPanel>
  )
}
