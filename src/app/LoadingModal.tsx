import { Modal } from 'react-native'
import { selectIsBusy, useAppSelector } from '@/core/store'
import { FullScreenLoadingIndicator } from '@/ui'

/** Covers the screen while a long action runs. */
export const LoadingModal = () =>
  useAppSelector(selectIsBusy) ? (
    <Modal transparent animationType="fade">
      <FullScreenLoadingIndicator />
    </Modal>
  ) : null
