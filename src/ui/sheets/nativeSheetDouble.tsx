import type { BottomSheetBackdropProps, BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { createContext, type ReactNode, type Ref, use, useImperativeHandle, useRef, useState } from 'react'
import { FlatList, Pressable, ScrollView, TextInput, View } from 'react-native'

type Props = Omit<BottomSheetModalProps, 'children' | 'ref'> & {
  ref?: Ref<{ present(): void; dismiss(): void }>
  children: ReactNode
}

const Close = createContext(() => {})
const position = { value: 0 } as BottomSheetBackdropProps['animatedIndex']

/**
 * Stands in for the native sheet in unit tests, which measure nothing, so that the real one would never open. It appears
 * on the next turn and, like the real one, never again once it was dismissed while it wasn't there.
 */
export function BottomSheetModal({ ref, children, backdropComponent: Backdrop, onChange, onDismiss }: Props) {
  const [isOpen, setOpen] = useState(false)
  const isThere = useRef(false)
  const isLost = useRef(false)

  const change = (isNowThere: boolean) => {
    isThere.current = isNowThere
    setOpen(isNowThere)
    onChange?.(isNowThere ? 0 : -1, 0, 0 as never)
    if (!isNowThere) onDismiss?.()
  }
  const dismiss = () => {
    if (isThere.current) change(false)
    else isLost.current = true
  }
  useImperativeHandle(ref, () => ({
    present: () => setTimeout(() => !isLost.current && change(true)),
    dismiss,
  }))
  return isOpen ? (
    <Close value={() => change(false)}>
      {Backdrop && <Backdrop animatedIndex={position} animatedPosition={position} />}
      <View testID="sheet">{children}</View>
    </Close>
  ) : null
}

export const BottomSheetBackdrop = ({ pressBehavior }: { pressBehavior?: 'close' | 'none' }) => {
  const close = use(Close)
  return <Pressable testID="backdrop" onPress={pressBehavior === 'none' ? undefined : close} />
}

export const BottomSheetModalProvider = ({ children }: { children: ReactNode }) => children

export {
  FlatList as BottomSheetFlatList,
  ScrollView as BottomSheetScrollView,
  TextInput as BottomSheetTextInput,
  View as BottomSheetView,
}
