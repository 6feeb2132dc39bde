import { useMemo, useRef } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useReducedMotion } from '@/platform/motion'
import { InUse } from '../quiet/InUse'
import { AeroBottomSheetBackdrop, Backdrop, still } from './Backdrop'
import { PAGE_IN_SIGHT } from './content'
import { Sheet } from './Sheet'
import type { SheetHandle, SheetProps } from './types'

interface BottomSheetModalProps extends SheetProps {
  /** As long as it waits for the answer to a report or a removal, nothing that the parent does closes it. */
  isHeld?: boolean
}

/** Without a handle, over a dimmed screen whose press closes it. Every option given replaces the default. */
export function BottomSheetModal({ isHeld = false, children, ...props }: BottomSheetModalProps) {
  const isStill = useReducedMotion()
  const { top } = useSafeAreaInsets()
  const { backdropComponent: Base = Backdrop, enablePanDownToClose = true } = props
  const backdropComponent = useMemo(() => (isHeld ? still(Base) : Base), [isHeld, Base])
  // The back key and Escape do what the parent can do by hand: a sheet that insists on an answer keeps insisting.
  const closesByHand = enablePanDownToClose || Base === Backdrop || Base === AeroBottomSheetBackdrop
  return (
    <Sheet
      handleComponent={null}
      topInset={top + PAGE_IN_SIGHT}
      animateOnMount={!isStill}
      closesOnBack={closesByHand && !isHeld}
      keyboardBlurBehavior="restore"
      {...props}
      backdropComponent={backdropComponent}
      enablePanDownToClose={enablePanDownToClose && !isHeld}
    >
      <InUse>{children}</InUse>
    </Sheet>
  )
}

/** A new, empty holder for one sheet's handle. */
export const useBottomSheetModalRef = () => useRef<SheetHandle>(null)
