/*
 * Listens for the keyboard, measures the view in the window once it is up, and returns the covered
 * height, or 0 when it is hidden.
 */
import { type RefObject, useEffect, useState } from 'react'
import { Keyboard, type View } from 'react-native'

/** How much of a view the keyboard covers. */
export function useKeyboardOverlap(view: RefObject<View | null>): number {
  const [overlap, setOverlap] = useState(0)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      view.current?.measureInWindow((_x, top, _width, height) => {
        // A view that ends at 800 under a keyboard starting at 500 gives 300; one that ends above
        // the keyboard gives 0.
        setOverlap(Math.max(0, top + height - endCoordinates.screenY))
      })
    })
    const hidden = Keyboard.addListener('keyboardDidHide', () => setOverlap(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [view])
  return overlap
}
