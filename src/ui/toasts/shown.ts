import type { ReactNode } from 'react'
import { watched } from '@/platform/watched'

export type AeroToastType = 'success' | 'error' | 'warning' | 'info'
export type ToastLayout = 'success' | 'error' | 'info' | 'logRecipe'

interface Lasting {
  /** What it speaks of, such as one heart: what is said of the same next takes its place. */
  about?: string
  /** Milliseconds; `Infinity` stays until it is hidden. */
  visibilityTime?: number
  /** Speaks of something else than what a parent is doing: it lies over no sheet or pop-up, and has its time after it. */
  isBelowSheets?: boolean
  action?: { text: string; onPress: () => void }
}

/** Drawn with its icon and the action beside the words. */
export interface AeroToastRequest extends Lasting {
  type?: AeroToastType
  message: string
  title?: string
  customIcon?: ReactNode
}

/** Drawn as a card; only "logRecipe" shows an action there. */
export interface CardRequest extends Lasting {
  type?: ToastLayout
  text1?: string
  text2?: string
  /** A tap on the card. */
  onPress?: () => void
}

export type ToastRequest = AeroToastRequest | CardRequest

export interface Shown {
  id: number
  request: ToastRequest
  isLeaving: boolean
}

/** Oldest first. */
export const shown = watched<readonly Shown[]>([])

export const waitsForParent = ({ request }: Shown) => request.visibilityTime === Number.POSITIVE_INFINITY

export const liesBelowSheets = (toast: Shown) => waitsForParent(toast) || toast.request.isBelowSheets === true

/** For whatever must not lie over words that are being read. One that waits for the parent may stand there for hours. */
export const isToastShown = () => shown.get().some((toast) => !waitsForParent(toast))

let count = 0

const wordsOf = (request: ToastRequest) => {
  const words = 'message' in request ? [request.title, request.message] : [request.text1, request.text2]
  return JSON.stringify([request.type, ...words])
}

const isAbout =
  (about: string | undefined) =>
  ({ request }: Shown) =>
    about !== undefined && request.about === about

/** Of the last try, whatever that was. */
const isFailure = ({ request: { type, action, about } }: Shown) => type === 'error' && !action && !about

function leave(isMeant: (toast: Shown) => boolean): void {
  const toasts = shown.get()
  if (toasts.some((toast) => !toast.isLeaving && isMeant(toast)))
    shown.set(toasts.map((toast) => (isMeant(toast) ? { ...toast, isLeaving: true } : toast)))
}

/**
 * Tells the parent something, wherever they are; before the app has drawn itself it waits. It takes the place of what was
 * said about the same. A success takes the failures before it away as well, but none that speaks of something else, nor
 * a way back that one of them offers. The same words again only last longer.
 */
export function show(request: ToastRequest): void {
  const { type = 'success', action, about } = request
  const same = action
    ? undefined
    : shown.get().find((toast) => !toast.request.action && wordsOf(toast.request) === wordsOf(request))
  const isSuccess = type === 'success' || type === 'logRecipe'
  leave((toast) => toast !== same && (isAbout(about)(toast) || (isSuccess && isFailure(toast))))
  const toast = { id: same?.id ?? ++count, request, isLeaving: false }
  const toasts = shown.get()
  shown.set(same ? toasts.map((other) => (other === same ? toast : other)) : [...toasts, toast])
}

/** What was said about something, once it isn't true any more. */
export const hide = (about: string) => leave(isAbout(about))
/** Before the next try, which makes them untrue. */
export const hideFailures = () => leave(isFailure)
export const end = ({ id }: Shown) => leave((toast) => toast.id === id)
export const remove = ({ id }: Shown) => shown.set(shown.get().filter((toast) => toast.id !== id))
