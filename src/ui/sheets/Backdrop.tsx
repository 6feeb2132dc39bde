import { aeroTheme } from '../tokens/aero'
import { SheetBackdrop } from './Sheet'
import type { BackdropProps } from './types'

export function Backdrop({ style, ...props }: BackdropProps) {
  return <SheetBackdrop {...props} opacity={0.5} style={[style, { backgroundColor: '#000000' }]} />
}

/** Of a sheet that waits for an answer. */
export const HeldBackdrop = (props: BackdropProps) => <AeroBottomSheetBackdrop {...props} closesOnPress={false} />

export function AeroBottomSheetBackdrop(props: BackdropProps) {
  const { backgroundAlternativeSecondary } = aeroTheme.colors
  return <SheetBackdrop {...props} opacity={0.5} style={{ backgroundColor: backgroundAlternativeSecondary }} />
}
