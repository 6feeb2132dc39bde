import { watched } from '@/platform/watched'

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

export const current = watched<Current>({ request: {}, visible: false, count: 0 })

/** Replaces the toast that shows, if any. One that is asked for before the app has drawn itself shows then. */
export const show = (request: ToastRequest) => current.set({ request, visible: true, count: current.get().count + 1 })
export const hide = () => current.set({ ...current.get(), visible: false })
