import Trash from 'lucide-react-native/icons/trash-2'
import { type ReactNode, useEffect } from 'react'
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native'
import { ErrorNote } from '@/common/path'
import { AeroBottomSheet, AeroButton, aeroTheme, Text, useBottomSheetModalRef } from '@/ui'

interface TaskSheetProps {
  isOpen: boolean
  title: string
  /** Asks before something is deleted. */
  isDeletion?: boolean
  /** Something is being saved: the sheet stays, unless the parent presses beside it. */
  isBusy: boolean
  /** What went wrong; everything typed and chosen stays. */
  failure?: string
  confirm: string
  canConfirm?: boolean
  onConfirm: () => void
  /** Below the button that confirms. */
  further?: ReactNode
  /** The parent closed it by hand. */
  onDismiss: () => void
  /** It has gone because it is no longer open. */
  onClosed?: () => void
  children: ReactNode
}

/** The one look of the tracker's sheets. */
export function TaskSheet(props: TaskSheetProps) {
  const { isOpen, title, isDeletion, isBusy, failure, confirm, canConfirm = true, onConfirm, further, children } = props
  const sheet = useBottomSheetModalRef()
  useEffect(() => {
    if (isOpen) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isOpen, sheet])
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={title}
      icon={isDeletion && <Trash size={22} color={colors.brandPrimary} />}
      iconColor={colors.errorTertiary}
      enablePanDownToClose={!isBusy}
      bottomSheetActions={
        <>
          {failure && <ErrorNote text={failure} />}
          <AeroButton text={confirm} disabled={!canConfirm} loading={isBusy} onPress={onConfirm} />
          {further}
        </>
      }
      onDismiss={isOpen ? props.onDismiss : props.onClosed}
    >
      {children}
    </AeroBottomSheet>
  )
}

interface DeleteButtonProps {
  text: string
  isDeleting: boolean
  disabled: boolean
  onPress: () => void
}

export const DeleteButton = ({ text, isDeleting, disabled, onPress }: DeleteButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isDeleting}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.delete, disabled && styles.disabled, pressed && styles.pressed]}
  >
    {isDeleting ? <ActivityIndicator color={colors.errorPrimary} /> : <Trash size={18} color={colors.errorPrimary} />}
    {!isDeleting && <Text text={text} style={styles.deleteText} />}
  </Pressable>
)

const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  delete: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  disabled: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
  deleteText: { ...type.semibold.base, color: colors.errorPrimary },
})
