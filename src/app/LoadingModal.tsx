import { useEffect } from 'react'
import { Modal } from 'react-native'
import { selectIsBusy, useAppSelector } from '@/core/store'
import { onBack } from '@/platform'
import { FullScreenLoadingIndicator } from '@/ui'

const stay = () => {}

/** Covers the screen while a long action runs: Back waits for the answer too, or that would find another page. */
export const LoadingModal = () => (useAppSelector(selectIsBusy) ? <Cover /> : null)

function Cover() {
  useEffect(() => onBack(stay), [])
  return (
    <Modal transparent animationType="fade">
      <FullScreenLoadingIndicator />
    </Modal>
  )
}
