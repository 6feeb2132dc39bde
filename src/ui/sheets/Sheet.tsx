import {
  BottomSheetBackdrop,
  BottomSheetTextInput,
  BottomSheetModal as NativeSheet,
  type BottomSheetModal as NativeSheetHandle,
} from '@gorhom/bottom-sheet'
import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { onBack } from '@/platform'
import { type InputComponent, InputContext } from '../fields/Input'
import { UpperEdge } from '../toasts/Standing'
import { container } from './container'
import type { BackdropProps, SheetPhase, SheetProps } from './types'

export {
  BottomSheetFlatList,
  /** Stands around the screens and gives their sheets a place above them. */
  BottomSheetModalProvider as SheetHost,
  BottomSheetScrollView,
  BottomSheetView,
} from '@gorhom/bottom-sheet'
/** For a part of a sheet that scrolls by itself. */
export { ScrollView as SheetScrollArea } from 'react-native-gesture-handler'

type Phase = SheetPhase | 'opening'

/**
 * The phone's sheet. The native one is lost for good when it is dismissed while closed or before it has appeared, so it
 * is only asked for what it can do at the moment, and what was asked too early follows.
 */
export function Sheet({ ref, snapPoints, closesOnBack, onChange, onDismiss, children, ...options }: SheetProps) {
  const sheet = useRef<NativeSheetHandle>(null)
  const phase = useRef<Phase>('closed')
  const next = useRef<'present' | 'dismiss'>(undefined)
  const [isOpen, setOpen] = useState(false)
  const [isClosing, setClosing] = useState(false)

  const present = useCallback(() => {
    next.current = phase.current === 'closing' ? 'present' : undefined
    if (phase.current !== 'closed') return
    phase.current = 'opening'
    setOpen(true)
    sheet.current?.present()
  }, [])

  const dismiss = useCallback(() => {
    next.current = phase.current === 'opening' ? 'dismiss' : undefined
    if (phase.current !== 'open') return
    phase.current = 'closing'
    setClosing(true)
    sheet.current?.dismiss()
  }, [])

  useImperativeHandle(
    ref,
    () => ({
      present,
      dismiss,
      snapToIndex: (index) => sheet.current?.snapToIndex(index),
      snapToPosition: (position) => sheet.current?.snapToPosition(position),
      phase: () => (phase.current === 'opening' ? 'open' : phase.current),
    }),
    [present, dismiss],
  )

  useEffect(() => {
    if (!isOpen) return
    return onBack(() => closesOnBack && dismiss())
  }, [isOpen, closesOnBack, dismiss])

  const reach = (index: number) => {
    phase.current = index < 0 ? 'closing' : 'open'
    setClosing(index < 0)
    if (index >= 0 && next.current === 'dismiss') dismiss()
  }

  const end = () => {
    const isWantedAgain = next.current === 'present'
    phase.current = 'closed'
    setOpen(false)
    setClosing(false)
    onDismiss?.()
    if (isWantedAgain) present()
  }

  return (
    <NativeSheet
      {...options}
      ref={sheet}
      // A sheet sized to its content would open at the lowest given point and hide the rest.
      snapPoints={options.enableDynamicSizing === false && snapPoints ? [...snapPoints] : undefined}
      stackBehavior="push"
      containerComponent={container}
      backgroundStyle={styles.background}
      // Taken as one element, the sheet would hide its content from screen readers.
      accessible={false}
      onAnimate={(_, to) => reach(to)}
      onChange={(index) => {
        reach(index)
        onChange?.(index)
      }}
      onDismiss={end}
    >
      <UpperEdge />
      <InputContext value={BottomSheetTextInput as InputComponent}>{children}</InputContext>
      {isClosing && <View onStartShouldSetResponder={() => true} style={styles.shield} />}
    </NativeSheet>
  )
}

export function SheetBackdrop({ closesOnPress = true, ...props }: BackdropProps) {
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior={closesOnPress ? 'close' : 'none'}
      accessibilityLabel={translate('spoken.close')}
      accessibilityHint=""
    />
  )
}

const styles = StyleSheet.create({
  background: { borderRadius: 24 },
  /** Takes the presses that a sheet gets while it slides away. */
  shield: { ...StyleSheet.absoluteFill, zIndex: 1 },
})
