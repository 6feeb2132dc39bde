import type { ComponentProps } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomSheetScrollView as Scrolling, BottomSheetView as Still } from './Sheet'
import { GRIP_HEIGHT } from './SheetGrip'
import { useVisibleHeight } from './useVisibleHeight'

/** Of the page, above every sheet: a press there closes it. */
export const PAGE_IN_SIGHT = 24

/** Below this height there is room for what is written and the buttons, and for nothing else. */
const LOW = 480

export function useSheetRoom() {
  const { top, bottom } = useSafeAreaInsets()
  const height = useVisibleHeight() - top
  const isLow = height < LOW
  return {
    isLow,
    maxHeight: height - PAGE_IN_SIGHT - GRIP_HEIGHT,
    /** Between the last button and the edge of the screen, on every sheet. */
    paddingBottom: isLow ? 12 : Math.max(bottom, 24),
  }
}

/** The content of a sheet: what scrolls in it gives way, so that all the rest stays in sight. */
export function BottomSheetView({ style, ...props }: ComponentProps<typeof Still>) {
  const { maxHeight, paddingBottom } = useSheetRoom()
  return <Still {...props} style={[style, { maxHeight, paddingBottom }]} />
}

export function BottomSheetScrollView({ contentContainerStyle, ...props }: ComponentProps<typeof Scrolling>) {
  const { paddingBottom } = useSheetRoom()
  return <Scrolling {...props} contentContainerStyle={[contentContainerStyle, { paddingBottom }]} />
}
