import { type RefObject, useEffect, useState } from 'react'
import { Keyboard, Platform, type View } from 'react-native'

/** Only iOS tells before the keyboard moves. */
const [SHOWN, HIDDEN] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

/** Whether the keyboard is up, and how much of a view it covers. */
export function useKeyboard(view: RefObject<View | null>) {
  const [keyboard, setKeyboard] = useState({ isShown: false, overlap: 0 })
  useEffect(() => {
    const shown = Keyboard.addListener(SHOWN, (event) => {
      view.current?.measureInWindow((_x, top, _width, height) => {
        Keyboard.scheduleLayoutAnimation(event)
        setKeyboard({ isShown: true, overlap: Math.max(0, top + height - event.endCoordinates.screenY) })
      })
    })
    const hidden = Keyboard.addListener(HIDDEN, () => setKeyboard({ isShown: false, overlap: 0 }))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [view])
  return keyboard
}
