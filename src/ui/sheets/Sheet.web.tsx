/*
 * Keeps the phase of a sheet in the browser: closed, open or closing. The handle that a screen
 * holds changes the phase, and `SheetPanel`, drawn through a portal into the host's layer, carries
 * out the slide. Only when the panel reports that it has arrived below does the phase become
 * closed and the element go. `SheetClose` hands the same `dismiss` to the backdrop and the
 * content.
 */
import { use, useImperativeHandle, useState } from 'react'
import { createPortal } from 'react-dom'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { SheetPanel } from './SheetPanel.web'
import { SheetClose, SheetLayer } from './sheetLayer.web'
import type { BackdropProps, SheetPhase, SheetProps, SnapPoint } from './types'

export {
  FlatList as BottomSheetFlatList,
  ScrollView as BottomSheetScrollView,
  ScrollView as SheetScrollArea,
  View as BottomSheetView,
} from 'react-native'
export { SheetHost } from './SheetHost.web'

/** The browser's sheet: an ordinary element above the screens, which the browser itself moves. */
export function Sheet({ ref, ...options }: SheetProps) {
  const { index = 0, snapPoints = [], enableDynamicSizing = true } = options
  const layer = use(SheetLayer)
  const [phase, setPhase] = useState<SheetPhase>('closed')
  const [moved, setMoved] = useState<SnapPoint>()
  // Acts on an open sheet only, so a second call during the slide changes nothing and a closed
  // sheet stays closed.
  const dismiss = () => setPhase((now) => (now === 'open' ? 'closing' : now))

  useImperativeHandle(ref, () => ({
    present: () => {
      // Drops the height that a pull or snap left behind, so the sheet starts at `index` again.
      // Presenting during the slide down turns it back up.
      setMoved(undefined)
      setPhase('open')
    },
    dismiss,
    // An index past the end gives undefined, which falls back to the starting height.
    snapToIndex: (to) => (to < 0 ? dismiss() : setMoved(snapPoints[to])),
    snapToPosition: setMoved,
    phase: () => phase,
  }))

  if (phase === 'closed' || !layer) return null
  return createPortal(
    <SheetClose value={dismiss}>
      <SheetPanel
        {...options}
        layer={layer}
        height={moved ?? (enableDynamicSizing ? undefined : snapPoints[index])}
        isClosing={phase === 'closing'}
        onSnap={setMoved}
        onClose={dismiss}
        onClosed={() => setPhase('closed')}
      />
    </SheetClose>,
    layer,
  )
}

export function SheetBackdrop({ closesOnPress = true, opacity = 0.5, style }: BackdropProps) {
  const close = use(SheetClose)
  return (
    <Pressable
      tabIndex={-1}
      accessibilityRole={closesOnPress ? 'button' : undefined}
      aria-label={closesOnPress ? translate('spoken.close') : undefined}
      onPress={closesOnPress ? close : undefined}
      style={[styles.backdrop, style, { opacity }]}
    />
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
})
