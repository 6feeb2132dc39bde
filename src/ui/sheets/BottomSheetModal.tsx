import { useRef } from 'react'
import { useReducedMotion } from '@/platform/motion'
import { InUse } from '../quiet/InUse'
import { AeroBottomSheetBackdrop, Backdrop, HeldBackdrop } from './Backdrop'
import { Sheet } from './Sheet'
import type { SheetHandle, SheetProps } from './types'

interface BottomSheetModalProps extends SheetProps {
  /** As long as it waits for the answer to a report or a removal, nothing that the parent does closes it. */
  isHeld?: boolean
}

/** Without a handle, over a dimmed screen whose press closes it. Every option given replaces the default. */
export function BottomSheetModal({ isHeld = false, children, ...props }: BottomSheetModalProps) {
  const isStill = useReducedMotion()
  const backdropComponent = isHeld ? HeldBackdrop : (props.backdropComponent ?? Backdrop)
  const enablePanDownToClose = !isHeld && (props.enablePanDownToClose ?? true)
  // The back key and Escape do what the parent can do by hand: a sheet that insists on an answer keeps insisting.
  const closesByHand =
    enablePanDownToClose || backdropComponent === Backdrop || backdropComponent === AeroBottomSheetBackdrop
  return (
    <Sheet
      handleComponent={null}
      animateOnMount={!isStill}
      closesOnBack={closesByHand}
      {...props}
      backdropComponent={backdropComponent}
      enablePanDownToClose={enablePanDownToClose}
    >
      <InUse />
      {children}
    </Sheet>
  )
}

/** A new, empty holder for one sheet's handle. */
export const useBottomSheetModalRef = () => useRef<SheetHandle>(null)
