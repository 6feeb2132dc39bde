import { useRef } from 'react'
import { useReducedMotion } from '@/platform/motion'
import { AeroBottomSheetBackdrop, Backdrop } from './Backdrop'
import { Sheet } from './Sheet'
import type { SheetHandle, SheetProps } from './types'

/** Without a handle, over a dimmed screen whose press closes it. Every option given replaces the default. */
export function BottomSheetModal(props: SheetProps) {
  const isStill = useReducedMotion()
  const { backdropComponent = Backdrop, enablePanDownToClose = true } = props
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
    />
  )
}

/** A new, empty holder for one sheet's handle. */
export const useBottomSheetModalRef = () => useRef<SheetHandle>(null)
