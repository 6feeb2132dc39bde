import { useSyncExternalStore } from 'react'

const view = window.visualViewport

const subscribe = (listener: () => void) => {
  view?.addEventListener('resize', listener)
  return () => view?.removeEventListener('resize', listener)
}

/** How much of the page's lower end the phone's keyboard covers; a page that is zoomed in has none. */
const measure = () => (view?.scale === 1 ? Math.max(0, Math.round(window.innerHeight - view.height)) : 0)

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, measure)
