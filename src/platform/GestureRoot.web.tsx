import { useEffect } from 'react'
import { View, type ViewProps } from 'react-native'

let first: Element | null = null

/** Drops stray taps as on phones; the browser itself counts the taps that belong together. */
function dropStrayTap(event: MouseEvent) {
  const control =
    event.target instanceof Element ? event.target.closest('[tabindex], a, button, input, textarea') : null
  if (event.detail < 2) first = control
  else if (control !== first) {
    event.stopPropagation()
    event.preventDefault()
  }
}

/** What follows a finger in a browser hears the page's own events, and the phone's library would bring all of its animations along. */
export const GestureRoot = (props: ViewProps) => {
  useEffect(() => {
    window.addEventListener('click', dropStrayTap, true)
    return () => window.removeEventListener('click', dropStrayTap, true)
  }, [])
  return <View {...props} />
}
