import { NavigationContext } from '@react-navigation/native'
import { type RefObject, use, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { getKeyboardHeight } from '../overlay/keyboardHeight'

type Mark = { view: RefObject<View | null>; isInFront: () => boolean }

/** With the upper edge of each, as it was last seen. */
const marks = new Map<Mark, number>()

/** Holds buttons that stay where they are while a page or a sheet scrolls: messages keep above them. */
export function Standing(props: ViewProps) {
  const view = useRef<View>(null)
  const navigation = use(NavigationContext)
  useEffect(() => {
    const mark = { view, isInFront: () => navigation?.isFocused() ?? true }
    marks.set(mark, Number.POSITIVE_INFINITY)
    return () => {
      marks.delete(mark)
    }
  }, [navigation])
  return <View ref={view} collapsable={false} {...props} />
}

/** Behind a sheet or the tab bar: messages keep above all of it. */
export const UpperEdge = () => <Standing style={styles.edge} />

const styles = StyleSheet.create({
  edge: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})

const GAP = 12
/** Below what ends that much higher, messages have room. */
const ROOM = 180
const AGAIN = 100

/** How far from the lower edge of the window messages, so high together, lie over no buttons. */
export function useFreeEdge(isNeeded: boolean, size: number): number {
  const { height } = useSafeAreaFrame()
  const { top: highest, bottom } = useSafeAreaInsets()
  const [edge, setEdge] = useState(height)

  useEffect(() => {
    if (!isNeeded) return
    const lowest = () => height - Math.max(bottom, getKeyboardHeight())
    const place = () => {
      // Above a high sheet there may be none: they lie over its text then.
      const hasRoom = (top: number) => top - GAP - size > highest
      const tops = [...marks].flatMap(([{ isInFront }, top]) => (hasRoom(top) && isInFront() ? top : []))
      setEdge(Math.min(lowest(), ...tops))
    }
    const look = () => {
      for (const mark of marks.keys()) {
        if (!mark.isInFront()) continue
        mark.view.current?.measureInWindow((_x, top, _width, length) => {
          if (!marks.has(mark)) return
          marks.set(mark, length > 0 && top + length > lowest() - ROOM ? top : Number.POSITIVE_INFINITY)
          place()
        })
      }
      place()
    }
    look()
    // Sheets slide, pages change and keyboards come below a message: looking again is simpler than hearing of each.
    const again = setInterval(look, AGAIN)
    return () => clearInterval(again)
  }, [isNeeded, size, height, highest, bottom])

  return height - edge + GAP
}
