export type ToastLayout = 'success' | 'error' | 'info' | 'logRecipe'

/** A toast over every screen. */
export interface ToastRequest {
  type?: ToastLayout
  text1?: string
  text2?: string
  /** A tap on the toast. */
  onPress?: () => void
  /** Milliseconds. */
  visibilityTime?: number
  autoHide?: boolean
  position?: 'top' | 'bottom'
  topOffset?: number
  /** Read by "logRecipe". */
  props?: { ctaTitle?: string; ctaAction?: () => void }
}

type Current = { request: ToastRequest; visible: boolean; count: number }

let current: Current = { request: {}, visible: false, count: 0 }
const listeners = new Set<() => void>()

function change(next: Partial<Current>) {
  current = { ...current, ...next }
  for (const listener of listeners) listener()
}

/** Replaces the toast that shows, if any. One that is asked for before the app has drawn itself shows then. */
export const show = (request: ToastRequest) => change({ request, visible: true, count: current.count + 1 })
export const hide = () => change({ visible: false })

export const getCurrent = () => current
export const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
