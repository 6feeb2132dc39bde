import { useMemo, useRef } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useReducedMotion } from '@/platform/motion'
import { InUse } from '../quiet/InUse'
import { AeroBottomSheetBackdrop, Backdrop, still } from './Backdrop'
import { CloseCross } from './CloseCross'
import { PAGE_IN_SIGHT } from './content'
import { Sheet } from './Sheet'
import type { SheetHandle, SheetProps } from './types'
import { useUnsavedTexts } from './unsaved'

interface BottomSheetModalProps extends SheetProps {
  /** As long as it waits for the answer to a report or a removal, nothing that the parent does closes it. */
  isHeld?: boolean
}

/**
 * Without a handle, over a dimmed screen whose press closes it. Every option given replaces the default. As long as
 * something typed in it isn't saved, only its cross, its buttons and the back key close it: a slip of the thumb doesn't.
 */
export function BottomSheetModal({ isHeld = false, children, ...props }: BottomSheetModalProps) {
  const isStill = useReducedMotion()
  const { top } = useSafeAreaInsets()
  const { hasUnsaved, watch } = useUnsavedTexts()
  const { backdropComponent: Base = Backdrop, enablePanDownToClose = true } = props
  const staysOpen = isHeld || hasUnsaved
  const backdropComponent = useMemo(() => (staysOpen ? still(Base) : Base), [staysOpen, Base])
  // The back key and Escape do what the parent can do by hand: a sheet that insists on an answer keeps insisting.
  const closesByHand = enablePanDownToClose || Base === Backdrop || Base === AeroBottomSheetBackdrop
  return (
    <Sheet
      handleComponent={null}
      topInset={top + PAGE_IN_SIGHT}
      animateOnMount={!isStill}
      closesOnBack={closesByHand && !isHeld}
      {...props}
      backdropComponent={backdropComponent}
      enablePanDownToClose={enablePanDownToClose && !staysOpen}
    >
      <InUse>{watch(children)}</InUse>
      {hasUnsaved && !isHeld && <CloseCross />}
    </Sheet>
  )
}

/** A new, empty holder for one sheet's handle. */
export const useBottomSheetModalRef = () => useRef<SheetHandle>(null)
