import type { ReactNode } from 'react'
import { watched } from '@/platform/watched'

export type AeroToastType = 'success' | 'error' | 'warning' | 'info'
export type ToastLayout = 'success' | 'error' | 'info' | 'logRecipe'

interface Lasting {
  /** Milliseconds; `Infinity` stays until it is hidden. */
  visibilityTime?: number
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

/** For whatever must not lie over words that are being read. A message that waits for the parent holds up nothing. */
export const isToastShown = () => shown.get().some((toast) => !waitsForParent(toast))
export const onToasts = shown.subscribe

let count = 0

const wordsOf = (request: ToastRequest) => {
  const words = 'message' in request ? [request.title, request.message] : [request.text1, request.text2]
  return JSON.stringify([request.type, ...words])
}

/** Not one that offers a way back. */
const isFailure = ({ type, action }: ToastRequest) => type === 'error' && !action

const leave = (isMeant: (toast: Shown) => boolean) =>
  shown.set(shown.get().map((toast) => (isMeant(toast) ? { ...toast, isLeaving: true } : toast)))

/**
 * Tells the parent something, wherever they are; before the app has drawn itself it waits. A success takes the failures
 * before it away, but never a way back that one of them offers. The same words again only last longer, and one card of a
 * logged meal takes the place of another. Answers how to take it away before its time.
 */
export function show(request: ToastRequest): () => void {
  const { type = 'success', action } = request
  if (type === 'success' || type === 'logRecipe')
    leave(({ request }) => (request.type === 'logRecipe' ? type === request.type : isFailure(request)))
  const toasts = shown.get()
  const same = action
    ? undefined
    : toasts.find((toast) => !toast.request.action && wordsOf(toast.request) === wordsOf(request))
  const toast = { id: same?.id ?? ++count, request, isLeaving: false }
  shown.set(same ? toasts.map((other) => (other === same ? toast : other)) : [...toasts, toast])
  return () => leave(({ id }) => id === toast.id)
}

export const hide = () => leave(() => true)
/** Before the next try, which makes them untrue. */
export const hideFailures = () => leave(({ request }) => isFailure(request))
export const end = ({ id }: Shown) => leave((toast) => toast.id === id)
export const remove = ({ id }: Shown) => shown.set(shown.get().filter((toast) => toast.id !== id))
