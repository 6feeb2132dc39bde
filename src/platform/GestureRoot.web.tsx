import { useEffect } from 'react'
import { View, type ViewProps } from 'react-native'
import { noteTouches } from './pressing'

let first: Element | null = null

/**
 * The second tap of a hurried parent belongs to what the first one hit. When that has made way for another page, a sheet
 * or a message, the tap would press whatever has come up in its place.
 */
function dropStrayTap(event: MouseEvent) {
  const control =
    event.target instanceof Element ? event.target.closest('[tabindex], a, button, input, textarea') : null
  if (event.detail < 2) first = control
  else if (control !== first) {
    event.stopPropagation()
    event.preventDefault()
  }
}

const press = () => noteTouches(1)
const release = () => noteTouches(0)

/** What follows a finger in a browser hears the page's own events, and the phone's library would bring all of its animations along. */
export const GestureRoot = (props: ViewProps) => {
  useEffect(() => {
    const listeners = { click: dropStrayTap, pointerdown: press, pointerup: release, pointercancel: release }
    const entries = Object.entries(listeners) as [string, EventListener][]
    for (const [name, listener] of entries) window.addEventListener(name, listener, true)
    return () => {
      for (const [name, listener] of entries) window.removeEventListener(name, listener, true)
    }
  }, [])
  return <View {...props} />
}
