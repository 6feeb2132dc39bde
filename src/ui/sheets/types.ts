import type { BottomSheetBackdropProps, BottomSheetModalProps } from '@gorhom/bottom-sheet'
import type { FC, ReactNode, Ref } from 'react'

/** A height in points or in percent of the screen. */
export type SnapPoint = number | `${number}%`

/** "closing": it still shows, but takes no presses any more. */
export type SheetPhase = 'closed' | 'open' | 'closing'

/** What a screen holds of its sheet. Presenting an open sheet and dismissing a closed one do nothing. */
export interface SheetHandle {
  present(): void
  dismiss(): void
  /** Moves an open sheet to one of its snap points. */
  snapToIndex(index: number): void
  snapToPosition(position: SnapPoint): void
  phase(): SheetPhase
}

export interface BackdropProps extends BottomSheetBackdropProps {
  opacity?: number
  /** False: a press on the dimmed area does nothing. */
  closesOnPress?: boolean
}

type Options = Pick<
  BottomSheetModalProps,
  | 'activeOffsetX'
  | 'activeOffsetY'
  | 'android_keyboardInputMode'
  | 'animateOnMount'
  | 'enableBlurKeyboardOnGesture'
  | 'enableContentPanningGesture'
  | 'enableHandlePanningGesture'
  | 'enablePanDownToClose'
  | 'failOffsetX'
  | 'failOffsetY'
  | 'index'
  | 'keyboardBehavior'
  | 'keyboardBlurBehavior'
  | 'topInset'
>

export interface SheetProps extends Options {
  ref?: Ref<SheetHandle>
  /**
   * A `BottomSheetView`, or one of the scrolling ones. Drawn only while the sheet is open, by the root: on a phone it
   * sees none of the contexts around the sheet.
   */
  children: ReactNode
  /** True, the default: as high as its content. False: as high as its snap point. */
  enableDynamicSizing?: boolean
  snapPoints?: readonly SnapPoint[]
  handleComponent?: FC | null
  backdropComponent?: FC<BackdropProps>
  /** Whether the back key and Escape close it. */
  closesOnBack?: boolean
  accessibilityLabel?: string
  /** The index reached; −1 is closed. */
  onChange?: (index: number) => void
  /** After every close, whatever closed it. */
  onDismiss?: () => void
}
