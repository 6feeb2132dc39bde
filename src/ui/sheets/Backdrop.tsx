import type { FC } from 'react'
import { aeroTheme } from '../tokens/aero'
import { SheetBackdrop } from './Sheet'
import type { BackdropProps } from './types'
import { useSettling } from './useSettling'

export function Backdrop({ style, ...props }: BackdropProps) {
  return <SheetBackdrop {...props} opacity={0.5} style={[style, { backgroundColor: '#000000' }]} />
}

export function DarkBackdrop({ style, ...props }: BackdropProps) {
  return <SheetBackdrop {...props} opacity={0.6} style={[style, { backgroundColor: '#000000' }]} />
}

export function AeroBottomSheetBackdrop(props: BackdropProps) {
  const { backgroundAlternativeSecondary } = aeroTheme.colors
  return <SheetBackdrop {...props} opacity={0.5} style={{ backgroundColor: backgroundAlternativeSecondary }} />
}

/** Of a sheet that comes up by itself: a press that was meant for the page below doesn't close it. */
export function UnaskedBackdrop({ closesOnPress = true, ...props }: BackdropProps) {
  const isSettling = useSettling(true)
  return <AeroBottomSheetBackdrop {...props} closesOnPress={closesOnPress && !isSettling} />
}

/** A press on it does nothing. */
export const still = (Base: FC<BackdropProps>) => (props: BackdropProps) => <Base {...props} closesOnPress={false} />
